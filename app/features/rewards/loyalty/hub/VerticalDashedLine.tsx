import type { StyleProp, ViewStyle } from 'react-native';
import { Line, Svg } from 'react-native-svg';

import { palette } from '#/core/styles/palette';

interface Props {
  height?: number;
  color?: string;
  spacerHeight?: number;
  dashDimensions?: { height: number; width: number };
  style?: StyleProp<ViewStyle>;
}

const DASH = { height: 1.5, width: 0.5 };

/** Stands centred on its position. */
export const VerticalDashedLine = ({
  height = 100,
  color = palette.black,
  spacerHeight = 1.5,
  dashDimensions: dash = DASH,
  style,
}: Props) => (
  <Svg
    // Phones cut it down to whole points: of half a one nothing would be left.
    width={Math.ceil(dash.width)}
    height={height}
    // The browser would cut a line thinner than a pixel away.
    style={[{ marginLeft: -dash.width / 2, overflow: 'visible' }, style]}
  >
    <Line
      x1={dash.width / 2}
      x2={dash.width / 2}
      y1={0}
      y2={height}
      stroke={color}
      strokeDasharray={[dash.height, spacerHeight]}
      strokeWidth={dash.width}
    />
  </Svg>
);
