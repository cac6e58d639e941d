import { arc } from './arc';

/**
 * The one-stroke alphabet of drawn words. Letters are centre lines made of absolute M, L and C
 * commands; capitals stand 10 high on a baseline at 10, small letters 7 high.
 */

const ring = (cx: number, cy: number, rx: number, ry = rx) => `M${arc(cx, cy, rx, ry, 0, 360)}`;
const bowl = ring(3.5, 6.5, 3.5);
const dot = (x: number, y: number) => `M${x} ${y}L${x + 0.01} ${y}`;

/** Width and centre line of each letter. */
const LETTERS: Record<string, readonly [number, string]> = {
  A: [8, 'M0 10L4 0L8 10M1.4 6.6L6.6 6.6'],
  B: [
    6.6,
    `M0 4.8L${arc(3.8, 7.4, 2.8, 2.6, -90, 90)}L0 10L0 0L${arc(3.6, 2.4, 2.4, 2.4, -90, 90)}`,
  ],
  C: [8.5, `M${arc(5, 5, 5, 5, -45, -315)}`],
  D: [8, `M0 10L0 0L${arc(3, 5, 5, 5, -90, 90)}L0 10`],
  E: [5.8, 'M5.8 0L0 0L0 10L5.8 10M0 5L5 5'],
  F: [5.6, 'M5.6 0L0 0L0 10M0 5L4.8 5'],
  G: [10, `M${arc(5, 5, 5, 5, -45, -360)}L6 5`],
  H: [7, 'M0 0L0 10M7 0L7 10M0 5L7 5'],
  I: [0, 'M0 0L0 10'],
  J: [5, `M5 0L${arc(2.5, 7.2, 2.5, 2.8, 0, 165)}`],
  K: [6.6, 'M0 0L0 10M6.3 0L0 6M2.3 3.9L6.6 10'],
  L: [5.4, 'M0 0L0 10L5.4 10'],
  M: [9, 'M0 10L0 0L4.5 6.5L9 0L9 10'],
  N: [7.4, 'M0 10L0 0L7.4 10L7.4 0'],
  O: [10, ring(5, 5, 5)],
  P: [6.4, `M0 10L0 0L${arc(3.6, 2.8, 2.8, 2.8, -90, 90)}L0 5.6`],
  Q: [10, `${ring(5, 5, 5)}M6.4 6.8L10 10.8`],
  R: [6.6, `M0 10L0 0L${arc(3.6, 2.8, 2.8, 2.8, -90, 90)}L0 5.6M3.2 5.6L6.6 10`],
  S: [6.4, `M${arc(3.2, 2.6, 3, 2.6, -35, -270)}L${arc(3.2, 7.6, 3.2, 2.4, -90, 145)}`],
  T: [7.4, 'M0 0L7.4 0M3.7 0L3.7 10'],
  U: [7, `M0 0L${arc(3.5, 6.5, 3.5, 3.5, 180, 0)}L7 0`],
  V: [8, 'M0 0L4 10L8 0'],
  W: [12, 'M0 0L2.9 10L6 1.5L9.1 10L12 0'],
  X: [7.4, 'M0 0L7.4 10M7.4 0L0 10'],
  Y: [7.6, 'M0 0L3.8 5.2L7.6 0M3.8 5.2L3.8 10'],
  Z: [7, 'M0 0L7 0L0 10L7 10'],
  a: [7, `${bowl}M7 3L7 10`],
  b: [7, `${bowl}M0 0L0 10`],
  c: [6, `M${arc(3.5, 6.5, 3.5, 3.5, -45, -315)}`],
  d: [7, `${bowl}M7 0L7 10`],
  e: [7, `M0 6.5L${arc(3.5, 6.5, 3.5, 3.5, 0, -315)}`],
  f: [4.4, 'M4.4 0C2.6 0 1.8 1 1.8 2.8L1.8 10M0 3.4L4.2 3.4'],
  g: [7, `${bowl}M7 3L${arc(3.5, 10.2, 3.5, 3, 0, 150)}`],
  h: [6, `M0 0L0 10M${arc(3, 6, 3, 3, 180, 360)}L6 10`],
  i: [0, `M0 3.2L0 10${dot(0, 0.3)}`],
  j: [1.6, `M1.6 3.2L1.6 11C1.6 12.4 1 13 0 13${dot(1.6, 0.3)}`],
  k: [5.2, 'M0 0L0 10M4.8 3L0 7.2M2 5.6L5.2 10'],
  l: [0, 'M0 0L0 10'],
  m: [
    9.6,
    `M0 3L0 10M${arc(2.4, 5.4, 2.4, 2.4, 180, 360)}L4.8 10M${arc(7.2, 5.4, 2.4, 2.4, 180, 360)}L9.6 10`,
  ],
  n: [6, `M0 3L0 10M${arc(3, 6, 3, 3, 180, 360)}L6 10`],
  o: [7, bowl],
  p: [7, `${bowl}M0 3L0 13`],
  q: [7, `${bowl}M7 3L7 13`],
  r: [4, `M0 3L0 10M${arc(3.2, 6.2, 3.2, 3.2, 180, 285)}`],
  s: [5, `M${arc(2.5, 4.75, 2.4, 1.75, -30, -270)}L${arc(2.5, 8.25, 2.5, 1.75, -90, 150)}`],
  t: [4.4, 'M1.8 .6L1.8 7.6C1.8 9.2 2.6 10 4.4 10M0 3.2L4.2 3.2'],
  u: [6, `M0 3L${arc(3, 7, 3, 3, 180, 0)}M6 3L6 10`],
  v: [6.4, 'M0 3L3.2 10L6.4 3'],
  w: [9.6, 'M0 3L2.4 10L4.8 4L7.2 10L9.6 3'],
  x: [6, 'M0 3L6 10M6 3L0 10'],
  y: [6.4, 'M0 3L3.3 10M6.4 3L2.6 12C2.3 12.7 1.6 13 .6 13'],
  z: [5.6, 'M0 3L5.6 3L0 10L5.6 10'],
  0: [6.6, ring(3.3, 5, 3.3, 5)],
  1: [2.8, 'M0 2.2L2.8 0L2.8 10'],
  2: [6.4, `M${arc(3.2, 3.1, 3, 3.1, -170, 35)}L0 10L6.4 10`],
  3: [6.2, `M${arc(3, 2.5, 2.7, 2.5, -155, 90)}M${arc(3, 7.5, 3.2, 2.5, -90, 155)}`],
  4: [7, 'M5 10L5 0L0 7L7 7'],
  5: [6.2, `M5.6 0L1 0L${arc(3, 6.8, 3.2, 3.2, -135, 145)}`],
  6: [6.4, `M4.8 0C1.8 1.6 0 4.2 0 6.8${ring(3.2, 6.8, 3.2)}`],
  7: [6.4, 'M0 0L6.4 0L2.4 10'],
  8: [6.4, ring(3.2, 2.5, 2.6, 2.5) + ring(3.2, 7.5, 3.2, 2.5)],
  9: [6.4, `${ring(3.2, 3.2, 3.2)}M6.4 3.2C6.4 5.8 4.6 8.4 1.6 10`],
  $: [
    6.4,
    `M${arc(3.2, 2.9, 2.9, 2.1, -35, -270)}L${arc(3.2, 7.1, 3.1, 2.1, -90, 145)}M3.2 -.8L3.2 .8M3.2 9.2L3.2 10.8`,
  ],
  '%': [8, `${ring(1.8, 1.9, 1.8, 1.9)}${ring(6.2, 8.1, 1.8, 1.9)}M7 0L1 10`],
  '&': [
    7.4,
    'M7.4 10L1.6 3.4C.4 2 1.4 0 3.2 0C5 0 5.8 2 4.6 3.4L1.2 6C-.6 7.8 .6 10 3 10C5.4 10 6.8 8 7 5.6',
  ],
  '.': [0, dot(0, 10)],
  ',': [0.8, 'M.8 9.8L0 12'],
  '-': [4, 'M0 6L4 6'],
  '•': [1, dot(0.5, 5)],
  ' ': [2.6, ''],
};

const GAP = 2.8;

const isKnown = (character: string) => Object.hasOwn(LETTERS, character);

type Place = { x: number; y: number; height: number; gap?: number };

/** Centre lines of a word whose capitals are `height` tall, with its baseline's start at x, y. */
export function lettering(text: string, { x, y, height, gap = GAP }: Place): string {
  const scale = height / 10;
  let offset = 0;
  return Array.from(text, character => {
    if (!isKnown(character)) throw new Error(`No letter is drawn for "${character}"`);
    const [width, line] = LETTERS[character];
    const left = offset;
    offset += width + gap;
    let isX = false;
    return line.replace(/-?\d*\.?\d+/g, number => {
      isX = !isX;
      const place = isX ? x + (left + Number(number)) * scale : y + (Number(number) - 10) * scale;
      return ` ${Number(place.toFixed(2))}`;
    });
  }).join('');
}

export function letteringWidth(text: string, height: number, gap = GAP): number {
  const widths = Array.from(text, character => LETTERS[character][0] + gap);
  return ((widths.reduce((sum, width) => sum + width, 0) - gap) * height) / 10;
}

/** The same, centred on x. */
export function centredLettering(text: string, place: Place): string {
  const width = letteringWidth(text, place.height, place.gap);
  return lettering(text, { ...place, x: place.x - width / 2 });
}
