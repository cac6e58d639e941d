import { Pressable, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { s, sizes } from '#/core/styles/tachyons';
import { LMText } from '../text/LMText';
import { MAX_DIGIT_SCALE } from './digitScale';

interface Props {
  text: string;
  onPress?: (text: string) => void;
  /** Side of the square that the key takes, with its margins. */
  radius: number;
  hidden?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

const LETTER_WIDTH = 0.65;

/** A word is made small enough for the circle, whichever language it is in. */
const getLargestFont = (text: string, diameter: number) =>
  text.length > 1 ? (0.85 * diameter) / (LETTER_WIDTH * text.length) : diameter / 2;

export const LMNumericKeypadKey = ({
  text,
  onPress,
  radius,
  hidden = false,
  containerStyle,
  textStyle,
}: Props) => {
  const margin = radius / 10;
  const diameter = radius - 2 * margin;
  const fontSize = Math.min(text.length > 1 ? sizes.f5 : sizes.f1, getLargestFont(text, diameter));
  return (
    <Pressable
      accessibilityRole="button"
      aria-hidden={hidden}
      disabled={hidden}
      onPress={() => onPress?.(text)}
      style={({ pressed }) => [
        s.aic,
        s.jcc,
        s.ba,
        s.bw4,
        s.b__midGray,
        pressed ? s.bg_primary : s.bg_white,
        { margin, width: diameter, height: diameter, borderRadius: diameter / 2 },
        hidden && s.o_0,
        containerStyle,
      ]}
    >
      <LMText
        numberOfLines={1}
        maxFontSizeMultiplier={text.length > 1 ? 1 : MAX_DIGIT_SCALE}
        style={[s.b, s.black, { fontSize, lineHeight: 1.25 * fontSize }, textStyle]}
      >
        {text}
      </LMText>
    </Pressable>
  );
};
