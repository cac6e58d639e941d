import type { ReactNode } from 'react';
import { View } from 'react-native';

import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';

interface Props {
  titleId: string;
  /** Follows the title in its row. */
  accessory?: ReactNode;
  children: ReactNode;
}

export const SearchSection = ({ titleId, accessory, children }: Props) => (
  <View style={[s.mh3, s.mb3]}>
    <View style={[s.flx_row, s.aic, s.mb1]}>
      <LMText
        accessibilityRole="header"
        I18nId={titleId}
        style={[s.f3, s.b, s.mr2, { flexShrink: 1 }]}
      />
      {accessory}
    </View>
    {children}
  </View>
);
