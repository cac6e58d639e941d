/*
 * Supplies the SVG definition that fills a product's body, either the plain gradient or a
 * repeating fabric pattern. Both carry the colour as their id, so drawings refer to them in the
 * same way.
 */
import { COLOURS, type Colour } from '../colours';
import type { Kind } from '../goods';
import { gradientOf } from './paint';
import { box, dot, stroke, times } from './shapes';

const PRINTED = new Set<Kind>(['midiDress', 'slipDress', 'skirt', 'shirt', 'swimsuit', 'bedding']);

/**
 * 1.257 is about a fifth of a full turn in radians, which spaces the five petals evenly.
 */
const flower = (x: number, y: number, ink: string) =>
  times(5, petal =>
    dot(x + 2.2 * Math.sin(petal * 1.257), y - 2.2 * Math.cos(petal * 1.257), 1.3, ink),
  );

/** Tiles of 18 by 18. */
const PRINTS: ((accent: string) => string)[] = [
  accent =>
    flower(4.5, 4.5, '#fffaf1') +
    flower(13.5, 13.5, accent) +
    stroke('M13 5l2-2M4 14l-1-2', accent, 1),
  () =>
    times(
      2,
      index => box(index * 9, 0, 4.5, 18, '#ffffff55') + box(0, index * 9, 18, 4.5, '#ffffff55'),
    ),
  accent => times(3, index => box(index * 6, 0, 1, 18, accent)),
];

/** What a paint's `body` refers to: plain, or for some fabrics a print. */
export const surfaceOf = (kind: Kind, colour: Colour, variant: number) => {
  // The extra 2 leaves some printable goods plain: remainders 0 to 2 pick a print, while 3 and 4
  // run past the list and give undefined.
  const print = PRINTED.has(kind) && PRINTS.at(variant % (PRINTS.length + 2));
  if (!print) return gradientOf(colour);
  const { main, accent } = COLOURS[colour];
  return `<pattern id="${colour}" width="18" height="18" patternUnits="userSpaceOnUse">${box(-1, -1, 20, 20, main)}${print(accent)}</pattern>`;
};
