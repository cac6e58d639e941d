/*
 * Composes one product on a tinted ground with a pale disc behind it. The goods' size follows the
 * shorter side of the picture, and the other positions follow from that size. Hanging goods get no
 * floor, and the model's first character code selects the print.
 */
import { COLOURS } from '../colours';
import type { Product } from '../products';
import { figure, hangs, SHADOW_GRADIENT } from './figure';
import { darker, lighter, mix } from './paint';
import { surfaceOf } from './prints';
import { box, dot, svg } from './shapes';

/** A studio picture, with room for a card to crop it. */
export const drawProduct = ({ kind, colour, model }: Product, width: number, height: number) => {
  const { backdrop, main } = COLOURS[colour];
  const ground = mix(backdrop, main, 0.07);
  const size = Math.min(width, height) * (hangs(kind) ? 0.84 : 0.82);
  // At 800 by 800 a standing product has size 656 and its foot at about 636; the floor then begins
  // near 571, behind the foot.
  const foot = height / 2 + size * (hangs(kind) ? 0.42 : 0.36);
  const horizon = foot - size * 0.1;
  return svg(
    width,
    height,
    `<defs>${SHADOW_GRADIENT}${surfaceOf(kind, colour, model.charCodeAt(0))}</defs>`,
    box(0, 0, width, height, ground),
    dot(width / 2, height / 2, size * 0.47, lighter(backdrop, 0.25)),
    hangs(kind) ? '' : box(0, horizon, width, height - horizon, darker(ground, 0.07)),
    figure(kind, colour, width / 2, foot, size),
  );
};
