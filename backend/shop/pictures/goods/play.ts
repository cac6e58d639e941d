/*
 * Turns a paint into lists of SVG strings, one function per toy or sports good. The strings are
 * painted in list order, so later ones cover the ends and joints of earlier ones. Symmetrical
 * parts go through `pair`, which mirrors them about x = 100; one-sided parts such as a flag stay
 * outside it. `body` is a reference to a gradient or pattern, so the finished SVG must define that
 * too.
 */
import { DARK_WOOD, type Drawing, GOLD, INK, PAPER, SHADE, SHINE, STEEL, WOOD } from '../paint';
import { box, dot, moved, oval, pair, path, stroke, times } from '../shapes';

const NURSERY = ['#d9694b', '#efb64a', '#7fae92', '#7eb2dc', '#eba3a3'];

/**
 * Eight diameters turned 22.5 degrees apart about the hub at y 143 look like sixteen spokes. The
 * rims end .1 beside their start, because SVG draws nothing for an arc whose two ends coincide.
 */
const wheel = (x: number) =>
  times(8, spoke =>
    moved(`rotate(${spoke * 22.5} ${x} 143)`, stroke(`M${x} 111v64`, '#9aa0aa', 0.6)),
  ) +
  stroke(`M${x} 108a35 35 0 1 0 .1 0`, INK, 4.5) +
  stroke(`M${x} 111.5a31.5 31.5 0 1 0 .1 0`, '#ecd9b8', 2);

/** For sport, and for children. */
export const play = {
  // The frame starts at one hub (41, 143) and the fork ends at the other: 138 + 11 + 10 = 159, 88
  // + 40 + 15 = 143. Move a wheel and these points must follow.
  bike: ({ flat }) => [
    wheel(41),
    wheel(159),
    stroke('M73 96l-4-14M138 92l-4-18q-2-6-16-4', STEEL, 3.5),
    stroke('M41 143l33-45h66l-50 47zM73 94l17 51M138 88l11 40 10 15', flat, 5),
    stroke('M110 70h10', DARK_WOOD, 5),
    path('M56 76q14-2 28 3-2 5-14 6-14 1-14-9z', DARK_WOOD),
    path('M144 76h32l-4 23h-24z', WOOD),
    stroke('M146 84h28M148 92h24', DARK_WOOD, 1),
    dot(90, 145, 9, STEEL),
    stroke('M90 145l8 14h-5 11', INK, 3),
  ],
  helmet: ({ body, dark, accent }) => [
    stroke('M64 136l36 41 24-44', INK, 4),
    box(92, 171, 16, 9, accent, 3),
    path('M140 118l44 14q-16 8-44 4z', dark),
    path('M28 132C20 46 156 36 168 126l-2 8-126 10q-11 0-12-12z', body),
    stroke('M32 138l132-9', dark, 7),
    stroke('M58 104q8-16 22-22M90 102q4-14 14-21M122 104q2-9 6-15', dark, 8),
    stroke('M38 122l120-8', accent, 3),
  ],
  tent: ({ body, dark, light, accent }) => [
    stroke('M30 140 4 179M170 140l26 39', DARK_WOOD, 1.2),
    path('M16 180C28 110 62 66 100 66s72 44 84 114z', body),
    path('M52 180C60 110 78 66 100 66s40 44 48 114z', light),
    path('M70 180c4-44 14-78 30-86 16 8 26 42 30 86z', INK),
    pair(
      path('M100 94c-4 34-14 54-32 66l2 20h-8c6-44 18-78 38-86z', accent),
      stroke('M52 179C60 110 78 66 100 66', dark, 2.5),
    ),
    stroke('M100 66V44', DARK_WOOD),
    path('M101 44l20 7-20 7z', accent),
  ],
  // The bell is the larger part of a circle cut off at 180, which gives it a flat base. It comes
  // after the handle to hide the handle's ends.
  kettlebell: ({ body, dark, accent }) => [
    stroke('M70 108C44 40 156 40 130 108', dark, 14),
    path('M70 180a52 52 0 1 1 60 0z', body),
    dot(100, 138, 21, SHADE),
    stroke('M88 132l4-3v19M100 133c2-8 13-4 10 3l-10 12h12', accent, 3),
    stroke('M60 130q4-18 18-27', SHINE, 4),
  ],
  // A wheel's centre is 180 less its radius, so both sizes touch the ground: radius 24 sits at
  // 156, radius 15 at 165.
  train: ({ body, dark, accent }) => [
    dot(150, 58, 9, PAPER),
    dot(132, 44, 12, PAPER),
    path('M136 76h28l-6 34h-16z', accent),
    dot(110, 108, 10, GOLD),
    box(76, 106, 98, 44, body, 20),
    stroke('M106 108v40M130 108v40', SHINE, 3),
    box(30, 78, 56, 72, body, 4),
    box(43, 91, 30, 26, PAPER, 6),
    box(22, 68, 72, 12, dark, 6),
    box(20, 145, 162, 14, WOOD, 5),
    ...[
      [58, 24],
      [114, 15],
      [154, 15],
    ].map(
      ([x, radius]) =>
        dot(x, 180 - radius, radius, DARK_WOOD) +
        dot(x, 180 - radius, radius - 5, accent) +
        dot(x, 180 - radius, 4, dark),
    ),
  ],
  rabbit: ({ body, flat, light, accent }) => [
    pair(moved('rotate(-12 86 66)', oval(84, 40, 12, 31, flat), oval(84, 42, 6, 22, '#f6cfc8'))),
    oval(100, 143, 35, 36, body),
    oval(100, 148, 20, 24, light),
    pair(
      stroke('M74 120q-14 10-14 24', flat, 15),
      oval(68, 167, 17, 13, flat),
      oval(66, 167, 9, 7, '#f6cfc8'),
    ),
    oval(100, 86, 34, 29, body),
    oval(100, 97, 15, 11, PAPER),
    pair(
      dot(86, 84, 3, INK),
      path('M100 116l-17-8v17z', accent),
      stroke('M100 95q0 8-6 6', INK, 1.3),
    ),
    oval(100, 93, 4, 3, '#c96a72'),
    dot(100, 116, 4.5, accent),
  ],
  // Rings step up by 20.5 but are 21 high, so they overlap by half a unit and show no seam. Each
  // is 16 narrower and starts 8 further in, which keeps it centred on 100: 48 + 104 / 2, then 56 +
  // 88 / 2.
  stacker: ({ body }) => [
    box(44, 169, 112, 11, WOOD, 5),
    dot(100, 52, 17, body),
    ...NURSERY.map(
      (ink, index) =>
        box(48 + index * 8, 148 - index * 20.5, 104 - index * 16, 21, ink, 10.5) +
        stroke(`M${58 + index * 8} ${154 - index * 20.5}h14`, SHINE, 3),
    ),
  ],
  // The middle spine starts 14 lower and is 14 shorter (84 + 96, against 70 + 110), so the three
  // end on 180.
  books: ({ body, dark, accent }) => [
    ...NURSERY.slice(0, 3).map(
      (ink, index) =>
        box(28 + index * 19, 70 + (index % 2) * 14, 18, 110 - (index % 2) * 14, ink, 3) +
        stroke(`M${32 + index * 19} 98h10M${32 + index * 19} 162h10`, PAPER, 2.5),
    ),
    box(86, 60, 86, 120, body, 5),
    box(86, 60, 9, 120, dark, 2),
    path('M138 80a24 24 0 1 0 18 36 20 20 0 0 1-18-36z', accent),
    dot(154, 90, 3, PAPER),
    dot(110, 78, 2, PAPER),
    stroke('M110 148h46M118 159h30', accent, 3.5),
  ],
} satisfies Record<string, Drawing>;
