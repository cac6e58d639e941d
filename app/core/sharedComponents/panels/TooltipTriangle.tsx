import { type StyleProp, View, type ViewStyle } from 'react-native';

import { palette } from '#/core/styles/palette';

interface Props {
  color?: string;
  height?: number;
  /** Half of the triangle's base. */
  width?: number;
  pointUp?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** The pointer of a bubble. */
export const TooltipTriangle = ({
  color = palette.primary,
  height = 6,
  width = 12,
  pointUp = false,
  style,
}: Props) => (
  <View
    style={[
      {
        width: 0,
        height: 0,
        borderLeftWidth: width,
        borderRightWidth: width,
        borderLeftColor: 'transparent',
        borderRightColor: 'transparent',
      },
      pointUp
        ? { borderBottomWidth: height, borderBottomColor: color }
        : { borderTopWidth: height, borderTopColor: color },
      style,
    ]}
  />
);
