import type { Colour } from '../colours';
import type { Kind } from '../goods';
import { accessories } from './goods/accessories';
import { bottles } from './goods/bottles';
import { clothes } from './goods/clothes';
import { home } from './goods/home';
import { play } from './goods/play';
import { tech } from './goods/tech';
import { paintOf, type Drawing } from './paint';
import { moved, oval } from './shapes';

const DRAWINGS: Record<Kind, Drawing> = {
  ...clothes,
  ...accessories,
  ...home,
  ...tech,
  ...bottles,
  ...play,
};

/** These stand on the floor; the rest, unless it hangs, is shown on a plinth. */
const LARGE = new Set<Kind>([
  'sofa',
  'armchair',
  'sideboard',
  'floorLamp',
  'bedding',
  'plant',
  'bike',
  'tent',
  'suitcase',
]);

const NARROW = new Set<Kind>([
  'watch',
  'ring',
  'earrings',
  'floorLamp',
  'tableLamp',
  'vase',
  'candle',
  'plant',
  'cactus',
  'serum',
  'shampoo',
  'polish',
  'bottle',
  'oil',
  'kettlebell',
  'helmet',
]);

export const hangs = (kind: Kind) => kind in clothes;
export const isLarge = (kind: Kind) => LARGE.has(kind);

export const SHADOW_GRADIENT =
  '<radialGradient id="shadow"><stop stop-color="#1a1020" stop-opacity=".36"/><stop offset="1" stop-color="#1a1020" stop-opacity="0"/></radialGradient>';

/** One thing, `size` wide, with its foot at the point given. */
export const figure = (kind: Kind, colour: Colour, x: number, y: number, size: number) =>
  moved(
    `translate(${x} ${y}) scale(${size / 200}) translate(-100 -180)`,
    hangs(kind)
      ? oval(100, 200, 70, 7, 'url(#shadow)')
      : oval(103, 180, NARROW.has(kind) ? 56 : 96, 8, 'url(#shadow)'),
    ...DRAWINGS[kind](paintOf(colour)),
  );
