import { COLOURS, type Colour } from '../colours';
import type { Kind } from '../goods';
import { figure, hangs, SHADOW_GRADIENT } from './figure';
import { darker, gradientOf, lighter, mix } from './paint';
import { box, dot, svg } from './shapes';

/** A studio picture, with room for a card to crop it. */
export const drawProduct = (kind: Kind, colour: Colour, width: number, height: number) => {
  const { backdrop, main } = COLOURS[colour];
  const size = Math.min(width, height) * (hangs(kind) ? 0.84 : 0.82);
  const foot = height / 2 + size * (hangs(kind) ? 0.42 : 0.36);
  const horizon = foot - size * 0.1;
  return svg(
    width,
    height,
    `<defs>${SHADOW_GRADIENT}${gradientOf(colour)}</defs>`,
    box(0, 0, width, height, mix(backdrop, main, 0.1)),
    dot(width / 2, height / 2, size * 0.47, lighter(backdrop, 0.2)),
    hangs(kind)
      ? ''
      : box(0, horizon, width, height - horizon, darker(mix(backdrop, main, 0.18), 0.04)),
    figure(kind, colour, width / 2, foot, size),
  );
};
