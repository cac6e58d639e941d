/*
 * Draws a small amber outline sparkle inside a box that callers may resize. The box and the
 * drawing are sized separately: width and height move only the outer View.
 */
import { View } from 'react-native';
import { Path, Svg } from 'react-native-svg';

import { sizes } from '../sharedComponents/styles/tachyons';
import type { DrawingSize } from './SizedDrawing';

/** A sparkle, 8 by 10 whatever its box. */
export function Diamond({ width = 0.84 * sizes.h3, height = 0.67 * sizes.h3, style }: DrawingSize) {
  // The style comes after width and height, so a size in it wins. The drawing stays 8 by 10 and is
  // not centred by default, so a larger box leaves space to its right and below.
  return (
    <View style={[{ width, height }, style]}>
      <Svg width={8} height={10} viewBox="0 0 8 10" fill="none">
        <Path
          d="M4.13 1.29q.24 2.18 .64 2.72 .24 .33 .69 .52 .4 .16 1.27 .34a.13 .13 0 0 1 0 .26q-.87 .18-1.27 .34-.45 .19-.69 .52-.4 .54-.64 2.72a.13 .13 0 0 1-.26 0q-.24-2.18-.64-2.72-.24-.33-.69-.52-.4-.16-1.27-.34a.13 .13 0 0 1 0-.26q.87-.18 1.27-.34 .45-.19 .69-.52 .4-.54 .64-2.72a.13 .13 0 0 1 .26 0Z"
          stroke="#FFB600"
          strokeWidth={0.731873}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      </Svg>
    </View>
  );
}
