import { useState } from 'react';
import type { StyleProp, TextProps, TextStyle } from 'react-native';

import { isWeb } from '#/core/helpers/platform';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { getLineHeightForFont, s } from '#/core/styles/tachyons';

/** A name of one word is drawn smaller once it has broken over two lines. */
export const FittedName = ({ name, style }: { name: string; style?: StyleProp<TextStyle> }) => {
  const [extraTextStyle, setExtraTextStyle] = useState<TextStyle>();
  const onStoreNameRender = (lines: number) => {
    if (lines >= 2) setExtraTextStyle(s.f8);
  };
  const measuring: TextProps = {
    onTextLayout: ({ nativeEvent }) => onStoreNameRender(nativeEvent.lines.length),
    // Browsers tell no lines.
    onLayout: isWeb
      ? ({ nativeEvent }) =>
          onStoreNameRender(Math.round(nativeEvent.layout.height / getLineHeightForFont('f7')))
      : undefined,
  };
  return (
    <LMText
      {...(!extraTextStyle && !name?.includes(' ') && measuring)}
      numberOfLines={2}
      style={[s.b, s.f7, extraTextStyle, style]}
    >
      {name}
    </LMText>
  );
};
