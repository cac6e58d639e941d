import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';

import { s } from '#/core/styles/tachyons';
import { LMText } from '../text/LMText';

interface Props {
  text?: string;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

const line = [s.bb, s.b__strokeGray];

/** A line, with a word in its middle where one is given. */
export const LMListSeparator = ({ text, style, textStyle }: Props) => {
  if (!text) return <View style={[line, s.mh2, style]} />;
  return (
    <View style={[s.flx_row, s.jcsb]}>
      <View style={[s.flx_4, s.asc, line]} />
      <LMText style={[s.f5, s.mh3, textStyle]}>{text}</LMText>
      <View style={[s.flx_4, s.asc, line]} />
    </View>
  );
};
