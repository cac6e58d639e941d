/*
 * Draws the notes of `CashStack` without the disc, in their own 132-wide units, so the line width
 * needs no correction.
 */
import { sizes } from '#/core/styles/tachyons';
import { CashNotes } from './CashNotes';
import { type DrawingSize, SizedDrawing } from './SizedDrawing';

export function LargeCashStack({
  width = 2.2 * sizes.h3,
  height = 1.3 * sizes.h3,
  style,
}: DrawingSize) {
  return (
    <SizedDrawing width={width} height={height} viewBox="0 0 132 94" style={style}>
      <CashNotes strokeWidth={0.603746} />
    </SizedDrawing>
  );
}
