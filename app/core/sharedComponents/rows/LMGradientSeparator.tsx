import { type StyleProp, View, type ViewStyle } from 'react-native';

import { palette } from '#/core/styles/palette';
import { s } from '#/core/styles/tachyons';

interface Props {
  color?: string;
  style?: StyleProp<ViewStyle>;
}

/** Its gradient runs from one colour to the same one: a plain line. */
export const LMGradientSeparator = ({ color = palette.lightGray, style }: Props) => (
  <View style={[s.mh4, s.mv2, { height: 1, backgroundColor: color }, style]} />
);
