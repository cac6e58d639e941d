import { COLOUR_KEYS } from '../colours';
import { GOODS } from '../goods';
import { SETTINGS } from '../settings';
import { figure, SHADOW_GRADIENT } from './figure';
import { MOTIFS } from './motifs';
import { gradientOf } from './paint';
import type { Theme } from './scene';
import { box, moved, svg } from './shapes';

/** Across, from the middle piece outwards. */
const PLACES = [600, 840, 360, 1080, 120];

/** The goods stand low: a card lays a white logo on the picture's middle, and a banner shows it whole. */
export const drawStorefrontTile = ({ setting, goods }: Theme) => {
  const room = SETTINGS[setting];
  const pieces = PLACES.map((x, index) => {
    const kind = goods[index % goods.length];
    const allowed = GOODS[kind].colours ?? COLOUR_KEYS;
    const fitting = room.colours.filter(colour => allowed.includes(colour));
    return { x, kind, colour: fitting[index] ?? fitting.at(-1) ?? allowed[0] };
  });
  return svg(
    1200,
    600,
    `<defs>${SHADOW_GRADIENT}${[...new Set(pieces.map(({ colour }) => colour))].map(gradientOf).join('')}</defs>`,
    box(0, 0, 1200, 600, room.wall),
    moved('translate(600 540) scale(.9)', ...MOTIFS[room.motif](room)),
    box(0, 0, 1200, 600, `${room.wall}b8`),
    box(0, 520, 1200, 80, room.floor),
    ...pieces.map(({ x, kind, colour }) => figure(kind, colour, x, 560, 175)),
  );
};
