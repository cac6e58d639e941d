/*
 * Shows the cake drawing at a size derived from the style scale.
 */
import { G } from 'react-native-svg';

import { sizes } from '#/core/styles/tachyons';
import { CakeDrawing } from './CakeDrawing';
import { type DrawingSize, SizedDrawing } from './SizedDrawing';

export function TreatYoSelfCakeIcon({
  width = 1.05 * sizes.h3,
  height = 0.92 * sizes.h3,
  style,
}: DrawingSize) {
  // At a scale of .394 the view box takes in about 170 by 150 units.
  return (
    <SizedDrawing width={width} height={height} viewBox="0 0 67 59" style={style}>
      <G transform="scale(.394)">
        <CakeDrawing />
      </G>
    </SizedDrawing>
  );
}
