/*
 * Reuses the drawing of `CashNotes`, shrunk and laid over a disc.
 */
import { Circle, G } from 'react-native-svg';

import { sizes } from '#/core/styles/tachyons';
import { CashNotes } from './CashNotes';
import { type DrawingSize, SizedDrawing } from './SizedDrawing';

/**
 * The notes are laid out 132 wide and the view box is 54, so they shrink to about 0.409.
 */
const SCALE = 54 / 132;

/** Banknotes on a yellow disc. */
export function CashStack({
  width = 0.84 * sizes.h3,
  height = 0.67 * sizes.h3,
  style,
}: DrawingSize) {
  // Dividing by `SCALE` cancels the group's shrinking: 0.576 × 0.409 gives a 0.2357 line.
  return (
    <SizedDrawing width={width} height={height} viewBox="0 0 54 43" style={style}>
      <Circle cx={26.5} cy={21.5} r={21.5} fill="#FFB600" />
      <G transform={`translate(0 2.3) scale(${SCALE})`}>
        <CashNotes strokeWidth={0.235745 / SCALE} />
      </G>
    </SizedDrawing>
  );
}
