import { DARK_GOLD, type Drawing, GOLD, PAPER, SHADE, SHINE, WOOD } from '../paint';
import { box, dot, pair, path, stitch, stroke, times } from '../shapes';

const HOOK = stroke('M100 22v-7c7-2 7-11 0-11-3 0-5 2-5 4', DARK_GOLD, 1.8);
const HANGER = HOOK + stroke('M72 33 100 22l28 11', WOOD, 4.5);
const CLIPS = HOOK + stroke('M64 24h72', WOOD, 5) + pair(box(72, 21, 6, 14, DARK_GOLD, 2));

const buttons = (x: number, top: number, count: number, gap: number, ink: string) =>
  times(count, index => dot(x, top + index * gap, 1.9, ink));

const TORSO = 'M86 27q14 10 28 0l23 9 1 122H62l1-122z';
const SLEEVE = 'M64 35c-12 4-16 16-19 34l-9 76 18 3 12-74z';

export const clothes = {
  midiDress: ({ body, flat, dark, light, accent }) => [
    HANGER,
    pair(path('M74 30C60 33 54 45 53 58q10 6 23 2z', flat), stroke('M54 58q10 5 21 2', dark, 2.5)),
    path(
      'M80 80c-14 26-24 62-30 94q12 8 25 5 12 6 25 3 13 3 25-3 13 3 25-5c-6-32-16-68-30-94z',
      body,
    ),
    pair(path('M88 86c-8 30-12 62-13 93l7 2c-1-32 1-64 6-95z', SHADE)),
    path('M101 86c-3 32-4 64-2 96h5z', SHADE),
    path('M86 26 100 52l14-26 13 5c1 18-2 34-7 51H80c-5-17-8-33-7-51z', body),
    stroke('M114 27 86 78', dark, 1.5),
    stroke('M86 27l14 25', light, 1.5),
    box(79, 77, 42, 8, accent, 2),
    stroke('M111 82c12-12 19 2 0 0 3 10 8 17 9 28M111 82c-2 9-2 15-1 22', accent, 3.5),
  ],
  slipDress: ({ body, dark }) => [
    HANGER,
    pair(stroke('M84 26v24', dark, 1.6)),
    path(
      'M84 46q6 10 16 13 10-3 16-13c10 12 6 26 3 40 10 22 10 52 20 92q-20 8-39 3-19 6-39-3c10-40 10-70 20-92-3-14-7-28 3-40z',
      body,
    ),
    path('M88 72c3 30-10 66-14 106l7 2c2-40 12-76 7-108z', SHINE),
    path('M112 92c2 30 4 60 12 90l-9 1c-2-30-4-60-3-91z', SHADE),
    stroke('M83 58q17 16 34 0M85 68q15 10 30 0M100 128q-2 26 0 52', SHADE, 1.6),
  ],
  sunDress: ({ body, flat, dark, accent }) => [
    HANGER,
    pair(stroke('M83 26v24', flat, 5)),
    path('M58 138 44 164q14 10 28 7 14 7 28 3 14 4 28-3 14 3 28-7l-14-26z', dark),
    path('M77 50q12-8 23 2 11-10 23-2l-4 32c14 16 23 38 29 62q-48 18-96 0c6-24 15-46 29-62z', body),
    times(7, row => {
      const count = [3, 2, 0, 4, 5, 6, 7][row];
      return times(count, column =>
        dot(100 + (column - (count - 1) / 2) * 13, 59 + row * 13.5, 2.6, accent),
      );
    }),
    box(80, 79, 40, 7, dark, 2),
    pair(stroke('M68 154l-5 13M86 157l-2 14', SHADE)),
  ],
  skirt: ({ body, dark }) => [
    path('M72 40h56l34 118q-62 24-124 0z', body),
    times(7, index =>
      path(`M${76 + index * 8} 42L${45 + index * 17.4} ${170 - (index - 3) ** 2}h7z`, SHADE),
    ),
    box(70, 30, 60, 13, dark, 3),
    dot(100, 36.5, 2.5, GOLD),
    CLIPS,
  ],
  tee: ({ body, flat, dark, accent }) => [
    HANGER,
    pair(path('M64 35 32 66l20 22 14-12z', flat), stroke('M35 66l18 19', accent, 4)),
    path(TORSO, body),
    times(7, index => box(62.6, 62 + index * 13, 74.8, 5, accent)),
    stroke('M86 28q14 16 28 0', dark, 4),
    path('M124 40l13-4 1 122h-10z', SHADE),
  ],
  shirt: ({ body, flat, dark, light }) => [
    HANGER,
    pair(path(SLEEVE, flat), path('M37 136l19 3-2 13-19-3z', light), stroke('M63 60v26', SHADE, 3)),
    path('M86 26h28l23 10 1 116q-16 14-38 12-22 2-38-12l1-116z', body),
    path('M86 23h28l-14 18z', dark),
    box(96, 40, 8, 124, SHADE),
    pair(path('M87 21l13 19-13 11-8-21z', light)),
    buttons(100, 52, 6, 20, PAPER),
    stroke('M112 64h17v18l-8.5 4-8.5-4z', dark, 1.2),
  ],
  jumper: ({ body, flat, dark, accent }) => [
    HANGER,
    pair(path(SLEEVE, flat), path('M37 142l17 3-2 13-15-2z', dark), stroke('M63 70v20', SHADE, 3)),
    path(TORSO, body),
    stroke(`M64 64${'l6-7 6 7'.repeat(6)}M64 88${'l6 7 6-7'.repeat(6)}`, accent, 3),
    times(6, index => path(`M${70 + index * 12} 70l4 6-4 6-4-6z`, accent)),
    times(5, index => stitch(`M${76 + index * 12} 104v44`, dark)),
    box(64, 152, 72, 13, dark, 3),
    stroke('M86 28q14 14 28 0', dark, 7),
  ],
  hoodie: ({ body, flat, dark, light }) => [
    HOOK,
    pair(path(SLEEVE, flat), path('M37 142l17 3-2 13-15-2z', dark), stroke('M63 70v20', SHADE, 3)),
    path(TORSO, body),
    path('M100 16c20 0 30 10 28 22-3 12-16 18-28 20-12-2-25-8-28-20-2-12 8-22 28-22z', light),
    path('M100 24c12 0 18 5 17 12-2 8-10 14-17 18-7-4-15-10-17-18-1-7 5-12 17-12z', dark),
    stroke('M93 56l-2 28M107 56l2 22', PAPER, 2.2),
    path('M82 112h36l10 22v10H72v-10z', SHADE),
    box(64, 153, 72, 12, dark, 3),
  ],
  jacket: ({ body, flat, dark, accent }) => [
    HOOK,
    pair(
      stroke('M62 48Q44 70 42 138', flat, 25),
      stroke('M41 68l18 7M34 94l20 4M31 120l21 2', dark, 1.5),
      box(33, 146, 19, 9, dark, 3),
    ),
    times(
      5,
      index =>
        box(58, 33 + index * 24.5, 84, 28, body, 12) +
        stroke(`M68 ${41 + index * 24.5}h20`, SHINE, 3),
    ),
    times(4, index => stroke(`M63 ${59 + index * 24.5}h74`, dark, 1.4)),
    box(81, 18, 38, 22, dark, 8),
    stroke('M100 21v137', accent, 2.5),
    box(97, 46, 6, 11, accent, 2),
  ],
  coat: ({ body, flat, dark, light, accent }) => [
    HANGER,
    pair(path('M68 33c-10 4-13 16-15 32l-7 68 16 2 10-66z', flat), stroke('M48 122l15 2', dark, 4)),
    path('M86 26h28l19 8-6 58 13 88H60l13-88-6-58z', body),
    path('M87 23h26l-13 36z', dark),
    path('M87 21 74 40l9 4-5 7 22 27 3-14zM113 21l13 19-9 4 5 7-28 38 3-25z', light),
    stroke('M95 96l-3 84M76 116l-4 18M124 116l4 18', dark, 1.8),
    box(72, 88, 56, 9, dark, 2),
    stroke('M95 86h12v13H95z', GOLD, 2),
    buttons(104, 112, 3, 17, accent),
  ],
  jeans: ({ body, dark }) => [
    path('M69 32h62c6 20 7 44 7 146h-30l-8-102-8 102H62c0-102 1-126 7-146z', body),
    pair(
      box(61, 168, 32, 12, '#dfe6ee', 2),
      stitch('M68 58q16 0 18-16M68 66l-2 100', GOLD),
      stroke('M80 84l-3 56', '#ffffff22', 10),
    ),
    box(68, 30, 64, 10, dark, 2),
    stitch('M100 40v34M107 40v22q0 7-7 8', GOLD),
    dot(100, 35, 2.4, GOLD),
    CLIPS,
  ],
  swimsuit: ({ body, flat, accent }) => [
    HANGER,
    pair(stroke('M79 30l-2 32', flat, 6)),
    path(
      'M75 56q12 4 25 22 13-18 25-22c12 14 4 34-1 50 2 10 8 18 9 28-14 6-22 18-25 32H92c-3-14-11-26-25-32 1-10 7-18 9-28-5-16-13-36-1-50z',
      body,
    ),
    path('M74 100h52l-2 6 1 5H75l1-5z', accent),
    dot(100, 105.5, 7, GOLD),
    dot(100, 105.5, 4, accent),
    stroke('M78 68q-3 12 3 24', SHINE, 3),
  ],
} satisfies Record<string, Drawing>;
