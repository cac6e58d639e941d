/*
 * Draws a store's square logo and its wide wordmark, plus one logo for offers that hold in any
 * shop. A store listed in MARKS gets its emblem; for the others the logo is the name in a
 * lettering style and border picked from the store's id. Both forms share the same ink, and names
 * are measured by `letter` before they are scaled to fit.
 */
import { SETTINGS } from '../settings';
import type { Store } from '../stores';
import { letter, type Hand } from './lettering';
import { MARKS } from './marks';
import { darker } from './paint';
import { moved, stroke, svg } from './shapes';

// No logo has a ground: the app tints most of them, and a ground would become a solid square.

const HANDS: Hand[] = [
  { weight: 1.2, spacing: 2.2, stretch: 1, slant: 0 },
  { weight: 2.6, spacing: 1, stretch: 1, slant: 0 },
  { weight: 1.9, spacing: 1.4, stretch: 0.7, slant: 0 },
  { weight: 2.3, spacing: 1, stretch: 1, slant: 12 },
  { weight: 1.6, spacing: 1.6, stretch: 1.1, slant: 0 },
];

/** The line around the name, and how wide the name may be inside it. */
const BORDERS: [line: string, room: number][] = [
  ['', 190],
  ['M100 5a95 95 0 1 0 .1 0', 132],
  ['', 190],
  ['M8 8h184v184H8z', 150],
  ['M10 22h180M10 178h180', 180],
  ['M10 194V96a90 90 0 0 1 180 0v98z', 136],
];

/**
 * The same id gives the same style on each call. With five styles here and six borders, a
 * combination comes back after 30 ids.
 */
const handOf = ({ id }: Store) => HANDS[id % HANDS.length];

const inkOf = ({ slug, setting }: Store) =>
  MARKS[slug]?.[0] ?? darker(SETTINGS[setting].floor, 0.25);

/**
 * The 24 grid plus a margin of 2 on either side makes 28, which keeps thick line ends inside
 * `size`.
 */
const emblem = (line: string, ink: string, size: number) =>
  moved(`scale(${size / 28}) translate(2 2)`, stroke(line, ink, 1.8));

/** The name on two lines. */
const stacked = (store: Store) => {
  const ink = inkOf(store);
  const [first, ...rest] = store.name.split(' ');
  const [border, room] = BORDERS[store.id % BORDERS.length];
  const lines = [first, rest.join(' ')].map(text => letter(text, ink, handOf(store)));
  // The longer line shrinks to the room, while the cap keeps a short word from growing huge: width
  // 60 in a room of 150 gives 2.5, width 20 stops at 4 inside a border.
  const scales = lines.map(({ width }) => Math.min(room / width, border ? 4 : 6));
  // Each middle is offset by the other line's scale, which keeps the lines apart at unequal sizes.
  // Scales 4 and 2 give middles 85 and 130: the first line spans 65 to 105, the second 120 to 140.
  const middles = [100 - scales[1] * 7.5, 100 + scales[0] * 7.5];
  return (
    stroke(border, ink, 6) +
    lines
      .map(({ drawn }, index) =>
        moved(`translate(100 ${middles[index]}) scale(${scales[index]})`, drawn),
      )
      .join('')
  );
};

/** For an offer that holds in any shop. */
export const drawGiftLogo = () =>
  svg(
    200,
    200,
    emblem(
      'M4 9h16v3.5H4zM5.5 12.5V20h13v-7.5M12 9v11M12 9C10.5 4.5 6 4.5 6 7c0 1.5 2.5 2 6 2 3.5 0 6-.5 6-2 0-2.5-4.5-2.5-6 2',
      '#15181F',
      200,
    ),
  );

export const drawLogo = (store: Store) => {
  const mark = MARKS[store.slug];
  return svg(
    200,
    200,
    mark ? emblem(mark[1], mark[0], 200) : moved('translate(12 12) scale(.88)', stacked(store)),
  );
};

export const drawWordmark = (store: Store) => {
  const ink = inkOf(store);
  const mark = MARKS[store.slug];
  // The emblem is 76 wide, so the name's space begins 8 after it.
  const start = mark ? 84 : 0;
  const { width, drawn } = letter(store.name, ink, handOf(store));
  // Leaves 4 free at both ends of that space. With an emblem and a width of 100 the scale is 3.08,
  // so the name runs from 88 to 396.
  const scale = Math.min((392 - start) / width, 4.4);
  return svg(
    400,
    100,
    mark ? moved('translate(0 12)', emblem(mark[1], ink, 76)) : '',
    moved(`translate(${start + 4 + (width * scale) / 2} 50) scale(${scale})`, drawn),
  );
};
