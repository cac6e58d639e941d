/*
 * Draws a white disc with a coloured rim, centred by `size`.
 */
import { View } from 'react-native';
import { Circle, Svg } from 'react-native-svg';

import type { IconProps } from './Glyph';

type Props = IconProps & { strokeWidth?: number; strokeColor?: string; radius?: number };

/** A ring whose measures are layout units: it doesn't grow with its box. */
export function CircleIcon({
  size = 20,
  style,
  testID,
  strokeWidth = 1,
  strokeColor = 'black',
  radius = 9,
}: Props) {
  // Without a view box, one unit is one layout unit. By default the rim reaches 9 + 0.5 = 9.5 from
  // the centre at 10, so it just fits.
  return (
    <View style={[{ aspectRatio: 1, width: size, height: size }, style]} testID={testID}>
      <Svg width="100%" height="100%" fill="none">
        <Circle
          cx={size / 2}
          cy={size / 2}
          r={radius}
          fill="white"
          stroke={strokeColor}
          strokeWidth={strokeWidth}
        />
      </Svg>
    </View>
  );
}
