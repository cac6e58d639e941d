import { useState } from 'react';
import { type StyleProp, type TextProps, type TextStyle, useWindowDimensions } from 'react-native';

import { isWeb } from '#/core/helpers/platform';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { s, sizes } from '#/core/styles/tachyons';
import { lineHeights } from '#/core/styles/typeScale';

const STEPS = ['f3', 'f4', 'f5', 'f6', 'f7', 'f8'] as const;

/** Shrinks until it fits one line, and wraps only at the smallest size. */
export const FittedTitle = ({ text, style }: { text?: string; style?: StyleProp<TextStyle> }) => {
  const maxWidth = useWindowDimensions().width - 2 * sizes.f2;
  const [index, setIndex] = useState(0);
  const step = STEPS[index];

  const fit = (lines: number, width: number) => {
    if (lines > 1 || Math.ceil(width) > maxWidth) setIndex(Math.min(index + 1, STEPS.length - 1));
  };
  const measuring: TextProps = {
    onTextLayout: ({ nativeEvent: { lines } }) => fit(lines.length, lines[0]?.width ?? 0),
    // Browsers tell no lines.
    onLayout: isWeb
      ? ({ nativeEvent: { layout } }) =>
          fit(Math.round(layout.height / lineHeights[step]), layout.width)
      : undefined,
  };
  return (
    <LMText
      {...measuring}
      accessibilityRole="header"
      style={[s.b, s.asfs, s[step], { lineHeight: lineHeights[step] }, style]}
    >
      {text}
    </LMText>
  );
};
