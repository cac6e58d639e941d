import type { ReactNode } from 'react';
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';

import { s, sizes } from '#/core/styles/tachyons';
import { LMText } from '../text/LMText';

interface Props {
  text?: ReactNode;
  leftIcon?: ReactNode;
  /** Drawn by the outlined chip only, like the text style. */
  rightIcon?: ReactNode;
  textStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
  /** The filled chip. */
  v2?: boolean;
}

const outlined: StyleProp<ViewStyle> = [
  s.flx_row,
  s.aic,
  s.jcc,
  s.bw4,
  s.b__black,
  s.br5,
  s.ph3,
  s.mr2,
  { height: 1.15 * sizes.h2 },
];
const filled: StyleProp<ViewStyle> = [
  s.flx_row,
  s.aic,
  s.ph3,
  s.br4,
  s.bg_gray96,
  { paddingTop: 5, paddingBottom: 7 },
];

export const LMChip = ({ text, leftIcon, rightIcon, textStyle, style, v2 = false }: Props) => {
  if (v2) {
    return (
      <View style={[filled, style]}>
        {leftIcon ? <View style={s.mr2}>{leftIcon}</View> : null}
        {typeof text === 'string' ? <LMText style={{ fontSize: 12 }}>{text}</LMText> : text}
      </View>
    );
  }
  return (
    <View style={[outlined, style]}>
      {leftIcon}
      <LMText maxFontSizeMultiplier={1.4} style={[s.f6, textStyle]}>
        {text}
      </LMText>
      {rightIcon}
    </View>
  );
};
