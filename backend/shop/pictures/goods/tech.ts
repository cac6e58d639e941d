/*
 * Draws electronic goods as lists of SVG strings, coloured by the paint passed in. List order is
 * paint order, so casings come before the details on them. Mirrored parts use `pair`; controls and
 * highlights that differ from left to right are placed by hand.
 */
import { DARK_WOOD, type Drawing, GOLD, INK, PAPER, SHADE, SHINE, STEEL } from '../paint';
import { box, dot, pair, path, stroke, times } from '../shapes';

export const tech = {
  headphones: ({ body, flat, dark, accent }) => [
    stroke('M44 126V98a56 58 0 0 1 112 0v28', STEEL, 5),
    stroke('M45 90a56 58 0 0 1 110 0', flat, 13),
    stroke('M64 62a48 48 0 0 1 72 0', dark, 8),
    pair(
      box(54, 108, 24, 72, dark, 12),
      box(30, 114, 32, 60, body, 15),
      box(39, 104, 10, 16, accent, 3),
      stroke('M38 132v22', SHINE, 3),
    ),
  ],
  // The two highlights are 64 apart, like the cones at 68 and 132, and stay outside `pair` so that
  // both cones catch the light on the same side.
  speaker: ({ body, dark, accent }) => [
    stroke('M52 90c0-46 96-46 96 0', DARK_WOOD, 7),
    pair(box(46, 172, 18, 8, INK, 3), box(70, 77, 16, 8, GOLD, 3)),
    box(24, 82, 152, 93, body, 22),
    box(35, 93, 130, 71, dark, 14),
    pair(
      dot(68, 128, 27, accent),
      dot(68, 128, 23, INK),
      dot(68, 128, 15, '#454a57'),
      dot(68, 128, 7, accent),
    ),
    stroke('M52 120q4-8 11-10M116 120q4-8 11-10', SHINE),
  ],
  // The lens is a stack of discs from the largest to the smallest, each leaving a rim of the one
  // before: 40 over 34 shows a ring 6 wide. In another order the large discs would hide the small
  // ones.
  camera: ({ body, dark }) => [
    box(38, 76, 22, 12, INK, 3),
    box(144, 79, 16, 9, GOLD, 3),
    path('M74 88l9-18h38l9 18z', STEEL),
    box(22, 85, 156, 95, STEEL, 14),
    box(22, 110, 156, 58, body),
    box(144, 92, 24, 12, PAPER, 3),
    dot(42, 98, 4, dark),
    dot(105, 136, 41, SHADE),
    ...(
      [
        [40, '#eceef2'],
        [34, INK],
        [25, '#454a57'],
        [19, '#1e3a5c'],
        [9, INK],
      ] as const
    ).map(([radius, ink]) => dot(102, 132, radius, ink)),
    dot(94, 123, 5, '#ffffffaa'),
  ],
  // Nothing clips the waves to the screen, so their paths close on its lower edge themselves: 73 +
  // 91 = 164, and 126 + 38 = 164.
  laptop: ({ body, light, dark, flat, accent }) => [
    box(26, 68, 148, 102, INK, 8),
    box(31, 73, 138, 91, light, 3),
    dot(134, 102, 14, accent),
    path('M31 140q30-44 64-8t74-6v38H31z', flat),
    path('M31 156q40-22 72-6t66-6v20H31z', dark),
    path('M8 169h184q0 11-12 11H20q-12 0-12-11z', body),
    box(84, 169, 32, 4, dark, 2),
  ],
  // The cross and the four buttons stay outside `pair`, as the two sides differ. Buttons run
  // clockwise from the top: index 1 lands at (153, 116), and odd ones are pale.
  controller: ({ body, dark, accent }) => [
    pair(box(46, 80, 34, 14, dark, 6)),
    path(
      'M58 87h84c22 0 30 18 38 62 6 34-22 40-36 18l-10-14H66l-10 14c-14 22-42 16-36-18 8-44 16-62 38-62z',
      body,
    ),
    stroke('M46 116h24M58 104v24', accent, 7),
    times(4, index =>
      dot(
        142 + [0, 11, 0, -11][index],
        116 + [-11, 0, 11, 0][index],
        5,
        index % 2 ? PAPER : accent,
      ),
    ),
    pair(dot(81, 138, 11, dark), dot(81, 137, 8, INK), box(86, 104, 10, 4, dark, 2)),
    stroke('M29 150q2-16 6-28', SHINE, 3),
  ],
} satisfies Record<string, Drawing>;
