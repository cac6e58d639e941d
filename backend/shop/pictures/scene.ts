/*
 * Builds a shop window from a room setting and a list of goods. The picture shape fixes the
 * places, and each place gets a kind and a colour that both kind and room allow where possible.
 * Pieces are drawn from back to front over the wall, motif and floor, in coordinates whose origin
 * is the foot of the wall.
 */
import type { PictureShape } from '../../links';
import { COLOUR_KEYS, type Colour } from '../colours';
import { GOODS, type Kind } from '../goods';
import { SETTINGS, type Setting } from '../settings';
import { figure, hangs, isLarge, SHADOW_GRADIENT } from './figure';
import { MOTIFS } from './motifs';
import { DARK_GOLD, darker, gradientOf, lighter, mix } from './paint';
import { box, moved, oval, path, stroke, svg } from './shapes';

export interface Theme {
  setting: Setting;
  goods: Kind[];
}

interface Frame {
  width: number;
  height: number;
  /** Where the wall meets the floor behind the middle piece. */
  origin: [x: number, y: number];
  scale: number;
  /** Across, from the middle piece outwards. */
  places: number[];
}

/**
 * The banner's origin is right of the middle, which leaves its left side open: the side pieces
 * land at 890 - 225 * .8 = 710 and at 1070.
 */
export const FRAMES: Record<PictureShape, Frame> = {
  square: { width: 800, height: 800, origin: [400, 528], scale: 0.93, places: [0, 218, -218] },
  portrait: { width: 750, height: 1000, origin: [375, 700], scale: 1.04, places: [0, 212, -212] },
  wide: {
    width: 1200,
    height: 600,
    origin: [600, 475],
    scale: 0.83,
    places: [0, 290, -290, 510, -510],
  },
  banner: { width: 1200, height: 600, origin: [890, 465], scale: 0.8, places: [0, 225, -225] },
};

const plinth = (x: number, foot: number, width: number, height: number, colour: string) => {
  // `lip` is the upright radius of the ovals that make the block look round. The darker strip
  // starts half a radius from the centre, where the curve has dropped to .87 of the lip, the root
  // of 1 - .25.
  const [radius, lip] = [width / 2, width / 14];
  const side = (from: number) => `M${x + from} ${foot - height}v${height}`;
  return (
    oval(x + 14, foot + 6, radius * 1.4, lip * 1.9, 'url(#shadow)') +
    path(`${side(-radius)}a${radius} ${lip} 0 0 0 ${width} 0v${-height}z`, colour) +
    path(
      `${side(radius / 2)}v${lip * 0.87}A${radius} ${lip} 0 0 0 ${x + radius} ${foot}v${-height}z`,
      darker(colour, 0.08),
    ) +
    oval(x, foot - height, radius, lip, lighter(colour, 0.5))
  );
};

const piece = (kind: Kind, colour: Colour, x: number, rank: number, stone: string) => {
  const isMiddle = rank === 0;
  if (hangs(kind)) {
    // The cord ends .88 of the size above the foot, because the hanging point is at 4 and the
    // standing line at 180 on a grid of 200: 176 / 200.
    const [size, foot] = isMiddle ? [500, -10] : [330, -40];
    return (
      stroke(`M${x} -900V${foot - size * 0.88}`, DARK_GOLD, 3) + figure(kind, colour, x, foot, size)
    );
  }
  // Large goods stand on the floor itself, without a plinth.
  if (isLarge(kind))
    return figure(
      kind,
      colour,
      x * 1.06,
      isMiddle ? 62 : 40,
      isMiddle ? 500 : kind === 'floorLamp' ? 470 : 330,
    );
  // Four heights serve ranks 1 to 4, so a frame can have at most five places; a sixth would put
  // NaN into the paths. Side plinths have the lower foot, 84 against 44, which brings them nearer
  // the viewer.
  const [size, height, foot] = isMiddle ? [400, 110, 44] : [215, [70, 34, 44, 96][rank - 1], 84];
  return (
    plinth(x, foot, size * 0.88, height, stone) + figure(kind, colour, x, foot - height + 4, size)
  );
};

/** A shop window. `variant` tells apart those that share a setting. */
export const drawScene = ({ setting, goods }: Theme, shape: PictureShape, variant = 0) => {
  const { width, height, origin, scale, places } = FRAMES[shape];
  const room = SETTINGS[setting];
  const stone = mix(room.glow, room.wall, 0.3);
  // The middle piece stands against the pale motif, where cream would vanish.
  const strong = room.colours.filter(colour => colour !== 'cream');
  // Even and odd variants lead with different colours, so two windows of one setting differ.
  const lead = strong[variant % 2];
  const palette = [lead, ...room.colours.filter(colour => colour !== lead)];
  // With fewer goods than places three pieces are shown, and the goods repeat by rank: two kinds
  // give first, second, first. `goods` needs at least one entry, or the colour lookup below
  // throws.
  const pieces = (goods.length < places.length ? places.slice(0, 3) : places).map((x, rank) => {
    const kind = goods[rank % goods.length];
    const allowed = GOODS[kind].colours ?? COLOUR_KEYS;
    const fitting = palette.filter(
      colour => allowed.includes(colour) && (rank > 0 || colour !== 'cream'),
    );
    // If kind and room share no colour, the remainder is NaN and the lookup undefined, so one of
    // the kind's own colours is used.
    const colour = fitting[rank % fitting.length] ?? allowed[(variant + rank) % allowed.length];
    const isBehind = hangs(kind) || isLarge(kind);
    // Hanging and large side pieces go behind the middle one, and pieces on side plinths in front
    // of it.
    return {
      colour,
      depth: rank === 0 ? 1 : isBehind ? 0 : 2,
      drawn: piece(kind, colour, x, rank, stone),
    };
  });
  // The colour is the gradient's id, so a colour used twice must be defined once.
  const gradients = [...new Set(pieces.map(({ colour }) => colour))].map(gradientOf);
  return svg(
    width,
    height,
    `<defs>${SHADOW_GRADIENT}${gradients.join('')}</defs>`,
    box(0, 0, width, height, room.wall),
    moved(
      `translate(${origin.join(' ')}) scale(${scale})`,
      ...MOTIFS[room.motif](room),
      box(-1300, 0, 2600, 600, room.floor),
      oval(0, 70, 420, 62, lighter(room.floor, 0.08)),
      ...pieces.toSorted((one, other) => one.depth - other.depth).map(({ drawn }) => drawn),
    ),
  );
};
