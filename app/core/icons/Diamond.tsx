/*
 * Draws a small outlined sparkle inside a box whose size the caller may set.
 */
import { View } from 'react-native';
import { Path, Svg } from 'react-native-svg';

import { sizes } from '#/core/styles/tachyons';
import type { DrawingSize } from './SizedDrawing';

/** A sparkle, 8 by 10 whatever its box. */
export function Diamond({ width = 0.84 * sizes.h3, height = 0.67 * sizes.h3, style }: DrawingSize) {
  // `width` and `height` size the outer view alone; the drawing keeps its own measures and sits at
  // the top left unless `style` aligns it. A size in `style` beats both, as it comes later in the
  // array.
  return (
    <View style={[{ width, height }, style]}>
      <Svg width={8} height={10} viewBox="0 0 8 10" fill="none">
        <Path
          d="M4.13 1.29q.14 1.3 .24 1.81 .13 .66 .36 .97 .22 .3 .68 .48 .37 .13 1.32 .32a.13 .13 0 0 1 0 .26q-.95 .19-1.32 .32-.46 .18-.68 .48-.23 .31-.36 .97-.1 .51-.24 1.81a.14 .14 0 0 1-.26 0q-.14-1.3-.24-1.81-.13-.66-.36-.97-.22-.3-.68-.48-.37-.13-1.32-.32a.14 .14 0 0 1 0-.26q.95-.19 1.32-.32 .46-.18 .68-.48 .23-.31 .36-.97 .1-.51 .24-1.81a.13 .13 0 0 1 .26 0Z"
          stroke="#FFB600"
          strokeWidth={0.731873}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      </Svg>
    </View>
  );
}
