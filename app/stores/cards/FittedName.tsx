/*
 * Draws a name on at most two lines and measures it while it is still at its first size.
 */
import { useState } from 'react';
import type { StyleProp, TextProps, TextStyle } from 'react-native';

import { isWeb } from '../../helpers/platform';
import { LMText } from '../../sharedComponents/text/LMText';
import { getLineHeightForFont, s } from '../../styles/tachyons';

/** A name of one word is drawn smaller once it has broken over two lines. */
export const FittedName = ({ name, style }: { name: string; style?: StyleProp<TextStyle> }) => {
  const [isShrunk, setIsShrunk] = useState(false);
  // It only ever shrinks. Growing back would bring the second line back, and the two sizes would
  // alternate.
  const fit = (lines: number) => {
    if (lines >= 2) setIsShrunk(true);
  };
  // On the web the count is height over line height: with a line height of 20, a height of 40
  // gives 2 and shrinks the name.
  const measuring: TextProps = {
    onTextLayout: ({ nativeEvent }) => fit(nativeEvent.lines.length),
    // Browsers tell no lines.
    onLayout: isWeb
      ? ({ nativeEvent }) => fit(Math.round(nativeEvent.layout.height / getLineHeightForFont('f7')))
      : undefined,
  };
  return (
    <LMText
      {...(!isShrunk && !name?.includes(' ') && measuring)}
      numberOfLines={2}
      style={[s.b, isShrunk ? s.f8 : s.f7, style]}
    >
      {name}
    </LMText>
  );
};
