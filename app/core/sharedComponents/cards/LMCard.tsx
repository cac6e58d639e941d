import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { s } from '#/core/styles/tachyons';

interface Props {
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

export const LMCard = ({ style, children }: Props) => (
  <View style={[s.bg_primary, s.br4, s.mh2, s.aic, s.jcc, style]}>{children}</View>
);
