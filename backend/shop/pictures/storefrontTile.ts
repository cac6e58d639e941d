import { COLOUR_KEYS } from '../colours';
import { GOODS } from '../goods';
import { SETTINGS } from '../settings';
import { figure, SHADOW_GRADIENT } from './figure';
import { MOTIFS } from './motifs';
import { gradientOf } from './paint';
import type { Theme } from './scene';
import { box, moved, svg } from './shapes';

const PLACES = [150, 1050];

/** Its middle square is calm enough for a white logo; the goods stand left and right of it. */
export const drawStorefrontTile = ({ setting, goods }: Theme) => {
  const room = SETTINGS[setting];
  const colours = PLACES.map((_, index) => {
    const allowed = GOODS[goods[index]].colours ?? COLOUR_KEYS;
    return room.colours.filter(colour => allowed.includes(colour))[index] ?? allowed[0];
  });
  return svg(
    1200,
    600,
    `<defs>${SHADOW_GRADIENT}${[...new Set(colours)].map(gradientOf).join('')}</defs>`,
    box(0, 0, 1200, 600, room.wall),
    moved('translate(600 540) scale(.9)', ...MOTIFS[room.motif](room)),
    box(0, 0, 1200, 600, `${room.wall}b8`),
    box(0, 520, 1200, 80, room.floor),
    ...PLACES.map((x, index) => figure(goods[index], colours[index], x, 550, 290)),
  );
};
