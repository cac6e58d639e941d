import { useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { palette } from '#/core/styles/palette';
import { s } from '#/core/styles/tachyons';

interface Props {
  spacing?: number;
  dotDimensions?: { height: number; width: number };
  dotColor?: string;
  style?: StyleProp<ViewStyle>;
}

const DOT = { height: 2, width: 2 };

export const LMDottedLine = ({
  spacing = 3,
  dotDimensions = DOT,
  dotColor = palette.midGray,
  style,
}: Props) => {
  const [width, setWidth] = useState(0);
  const dotCount = Math.floor(width / (dotDimensions.width + spacing));
  const dot: ViewStyle = {
    ...dotDimensions,
    borderRadius: dotDimensions.height / 2,
    backgroundColor: dotColor,
  };
  return (
    <View
      onLayout={event => setWidth(event.nativeEvent.layout.width)}
      style={[s.flx_row, s.jcsb, s.ass, s.of_hidden, style]}
    >
      {Array.from({ length: dotCount }, (_, index) => (
        <View key={index} style={dot} />
      ))}
    </View>
  );
};
