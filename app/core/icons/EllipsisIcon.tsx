/*
 * Builds three dots from plain views, stacked in a column or set in a row.
 */
import { PixelRatio, type StyleProp, View, type ViewStyle } from 'react-native';

import { palette } from '#/core/styles/palette';
import { s, sizes } from '#/core/styles/tachyons';

type Props = { size?: number; color?: string; horizontal?: boolean; style?: StyleProp<ViewStyle> };

const DOTS = [0, 1, 2];

export function EllipsisIcon({
  size = sizes.h2,
  color = palette.secondary,
  horizontal = false,
  style,
}: Props) {
  // Rounding to whole pixels keeps the dots crisp and alike: at size 24, 4.08 becomes 4 on a
  // screen of density 1.
  const side = PixelRatio.roundToNearestPixel(size * 0.17);
  const radius = PixelRatio.roundToNearestPixel((size * 0.17) / 2);
  // The size follows `style` here, so a width or height in `style` has no effect.
  return (
    <View
      style={[
        s.pa1,
        s.jcsb,
        s.aic,
        horizontal ? s.flx_row : null,
        style,
        { width: size, height: size },
      ]}
    >
      {DOTS.map(dot => (
        <View
          key={dot}
          style={{ width: side, height: side, borderRadius: radius, backgroundColor: color }}
        />
      ))}
    </View>
  );
}

export default EllipsisIcon;
