import type { ReactNode } from 'react';
import { View, type ViewStyle } from 'react-native';

import { LMText } from '#/core/sharedComponents/text/LMText';
import { s, sizes } from '#/core/styles/tachyons';

interface Props {
  logo: ReactNode;
  name?: string;
  /** After the name. */
  label?: ReactNode;
  /** Under the name. */
  children: ReactNode;
}

const tile: ViewStyle = { width: sizes.h3, height: sizes.h3, borderRadius: sizes.f7 };

export const HeadingRow = ({ logo, name, label, children }: Props) => (
  <View style={[s.flx_row, s.aic]}>
    <View aria-hidden style={[s.aic, s.jcc, s.bg_gray96, s.of_hidden, tile]}>
      {logo}
    </View>
    <View style={[s.flx_i, s.ml3]}>
      {name ? (
        <LMText accessibilityRole="header" style={[s.f3, s.b, s.tl]}>
          {name} {label}
        </LMText>
      ) : null}
      {children}
    </View>
  </View>
);
