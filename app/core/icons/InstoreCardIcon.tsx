/*
 * Draws a tilted black card with a pale green wave and the service's mark over it.
 */
import { sizes } from '#/core/styles/tachyons';
import { LumoraMark } from './LumoraMark';
import { type ShapeList, Shapes } from './Shapes';
import { type DrawingSize, SizedDrawing } from './SizedDrawing';

/**
 * The wave lies within the card's outline, so the card has to be painted first or it would hide
 * the wave.
 */
const SHAPES: ShapeList = [
  [
    'black',
    'M2.51 14.26l50.84-13.62a2.2 2.2 0 0 1 2.69 1.56l8 29.84a2.2 2.2 0 0 1-1.55 2.7l-50.84 13.62a2.2 2.2 0 0 1-2.69-1.56l-8-29.84a2.2 2.2 0 0 1 1.55-2.7Z',
  ],
  [
    '#B2FCE4',
    'M8.96 46.8a2.2 2.2 0 0 0 .73 1.14q3.05-1.29 5.86-3.27 2.25-1.58 4.69-3.83 1.41-1.29 4.03-3.93 3.83-3.86 5.88-5.53 2.69-2.24 4.87-2.08 2.04 .15 5.11 2.3a5 5 0 0 0 .1 .06q5.99 4 13.79 2.78 3.43-.53 7.62-2.12 1.07-.41 2.24-.9l-2.62-9.77q-5.41 2.38-8.78 2.91-2.14 .33-3.78 .02-1.49-.29-2.89-1.21-5.3-3.7-10.08-4.04-6.2-.45-11.88 4.29-2.47 2-6.68 6.24-2.46 2.49-3.7 3.63-1.96 1.8-3.66 3-1.52 1.06-3.13 1.83Z',
  ],
];

/** The service's card, with its mark running across it. */
export function InstoreCardIcon({
  width = 1.02 * sizes.h3,
  height = 0.77 * sizes.h3,
  style,
}: DrawingSize) {
  // The card's long edge rises 13.62 over 50.84, a tilt of 15 degrees, which `rotate(-15)`
  // matches. The default width and height keep nearly the view box's proportions, 1.02 / 0.77
  // against 65 / 49.
  return (
    <SizedDrawing width={width} height={height} viewBox="0 0 65 49" style={style}>
      <Shapes shapes={SHAPES} />
      <LumoraMark
        color="#B2FCE4"
        transform="translate(45 5.5) rotate(-15) scale(.247)"
        strokeWidth={5.3}
      />
    </SizedDrawing>
  );
}
