import { LUMORA_MARK_PATH } from '#/core/icons/lumoraMarkPath';
import { VARNEL_MARK_PATH } from '#/core/icons/varnelMarkPath';
import { arc } from '../drawing/arc';
import { centredLettering, lettering } from '../drawing/lettering';
import { circle, moving, painted, path, rectangle, type Shape, STEEP, still } from './lottie';
import { type Group, nestElements, type Part } from './nestedElements';

const FRAME = { w: 343, h: 300, ip: 0, op: 31 };

const WHITE = '#FFFFFF';
const BLACK = '#000000';
const MINT = '#B2FCE4';
const BLUE = '#3375C9';
const PALE = '#EFF4FB';
const GREY = '#CCCCCC';

const words = (name: string, text: string, x: number, y: number, height: number, width = 1.2) =>
  painted(name, path(lettering(text, { x, y, height })), { stroke: BLACK, width });

const centred = (name: string, text: string, x: number, y: number, height: number, width = 1.2) =>
  painted(name, path(centredLettering(text, { x, y, height })), { stroke: BLACK, width });

const part = (name: string, ...shapes: Shape[]): Part => ({ name, shapes });

const outline = part(
  'Outline',
  painted('Frame', rectangle([0, 0, FRAME.w, FRAME.h], 7.75), {
    fill: WHITE,
    stroke: GREY,
    width: 0.5,
  }),
);

/** One of the four instalments; the arc on its ring grows from quarter to quarter. */
function instalment(name: string, label: string, index: number): Group {
  const ring = { width: 4 };
  const isLast = index === 3;
  const progress = part(
    'Progress',
    painted('Arc', path(`M${arc(36.25, 38, 15, 15, -90, index * 90)}`), { ...ring, stroke: BLUE }),
  );
  return {
    name,
    at: still([15.75 + 80 * index, 11.75]),
    size: [72.5, 108.5],
    holds: [
      part('Amount', centred('Letters', '25.00', 36.25, 96, 8, 1.3)),
      part('Date', centred('Letters', label, 36.25, 78, 8.5)),
      part('Number', centred('Digit', String(index + 1), 36.25, 43, 10, 1.6)),
      ...(isLast ? [] : [progress]),
      part(
        'Ring',
        painted('Circle', circle(36.25, 38, 30), { ...ring, stroke: isLast ? BLUE : PALE }),
      ),
      part(
        'Disc',
        painted('Circle', circle(36.25, 38, 39), { fill: WHITE, stroke: BLACK, width: 1 }),
      ),
      part('Tile', painted('Rectangle', rectangle([0.25, 0.25, 72, 108], 12), { fill: WHITE })),
    ],
  };
}

const badge: Group = {
  name: 'visa',
  at: still([16, 24.25]),
  size: [26, 16],
  holds: [
    part(
      'Name',
      painted('Letters', path(centredLettering('VISA', { x: 13, y: 11, height: 6, gap: 3.4 })), {
        stroke: BLUE,
        width: 1.5,
      }),
    ),
    {
      ...part(
        'FilledBorder',
        painted(
          'Border',
          [...path('M0 0L26 0L26 16L0 16Z'), ...path('M.5 .5L.5 15.5L25.5 15.5L25.5 .5Z')],
          { fill: BLACK },
        ),
      ),
      opacity: moving([
        [0, 0],
        [30, 100],
      ]),
    },
    part(
      'Border',
      painted(
        'Border',
        rectangle(
          [0.25, 0.25, 25.5, 15.5],
          moving([
            [0, 1.3],
            [30, 0],
          ]),
        ),
        {
          fill: WHITE,
          stroke: BLACK,
          width: moving([
            [0, 0.5],
            [30, 0],
          ]),
        },
      ),
    ),
  ],
};

const linkedPaymentMethod: Group = {
  name: 'LinkedPaymentMethod',
  at: still([14.75, 136.75]),
  size: [311.5, 64.5],
  holds: [
    badge,
    part(
      'Chevron',
      painted('Line', path('M287 26L293.5 32.25L287 38.5'), { stroke: BLACK, width: 2 }),
    ),
    part('Digits', words('Letters', '4242', 84, 47, 8)),
    part(
      'Dots',
      painted(
        'Dots',
        [57, 63, 69, 75].map(x => circle(x, 43, 3)),
        { fill: BLACK },
      ),
    ),
    part('Title', words('Letters', 'Linked card', 55, 29, 9.5, 1.5)),
    part('Tile', painted('Rectangle', rectangle([0.5, 0.5, 310.5, 63.5], 12), { fill: PALE })),
  ],
};

type Ripple = { across: number; fill: number; appears?: readonly [number, number]; gone: number };

const ripple = ({ across, fill, appears, gone }: Ripple): Part => ({
  ...part(
    `Ripple${across}`,
    painted('Circle', circle(286, 242, across), { fill: MINT, fillOpacity: fill }),
  ),
  opacity: appears
    ? moving([
        [appears[0], 0],
        [appears[1], 100],
        [10.5, 100],
        [gone, 0],
      ])
    : moving([
        [10.5, 100],
        [gone, 0],
      ]),
});

const tap = [
  { across: 32, fill: 100, gone: 15.6 },
  { across: 40, fill: 60, gone: 15 },
  { across: 48, fill: 40, appears: [3, 10.5], gone: 14.4 },
  { across: 64, fill: 40, appears: [7.2, 10.5], gone: 13.8 },
] as const;

const confirmButton = part(
  'ConfirmButton',
  painted('Pill', rectangle([246, 222, 80, 40], 20), { fill: BLACK }),
);

const panel = (note: Part): Group => ({
  name: 'payment',
  at: still([0, 0]),
  size: [FRAME.w, FRAME.h],
  opacity: moving([
    [10.5, 100],
    [21, 0],
  ]),
  holds: [
    ...tap.map(ripple),
    linkedPaymentMethod,
    ...['Today', '04June', '18June', '02July'].map((name, index) =>
      instalment(name, name.replace(/^0?(\d+)/, '$1 '), index),
    ),
    note,
    confirmButton,
  ],
});

const lumoraMark = painted('Line', path(LUMORA_MARK_PATH), {
  stroke: MINT,
  width: 4.4,
  at: still([204, 18]),
  scale: still([110, 110]),
});

const varnelMark = (colour: string, at: readonly [number, number], scale: number) =>
  painted('Shapes', path(VARNEL_MARK_PATH), {
    fill: colour,
    at: still(at),
    scale: still([scale, scale]),
  });

const cardWith = (mark: Shape): Group => ({
  name: 'card',
  // It has all but arrived when the reader begins to show.
  at: moving(
    [
      [10.5, [41.5, 306, 0]],
      [30, [41.5, 11, 0]],
    ],
    [0.3, 0, 0.15, 1],
  ),
  size: [260, 164],
  isClipped: true,
  corner: 12,
  holds: [
    {
      name: 'ViewBox',
      at: still([0, 0]),
      size: [260, 164],
      holds: [
        part('Mark', mark),
        part(
          'Waves',
          painted('Lines', path('M22 26C27 32 27 40 22 46M31 21C39 30 39 42 31 51'), {
            stroke: WHITE,
            width: 4,
          }),
        ),
        part(
          'Band',
          painted(
            'Line',
            path('M-30 168C40 160 52 104 96 84C140 64 156 112 204 112C240 112 262 92 290 66'),
            {
              stroke: MINT,
              width: 42,
            },
          ),
        ),
        part('Ground', painted('Rectangle', rectangle([0, 0, 260, 164]), { fill: BLACK })),
      ],
    },
  ],
});

const reader: Group = {
  name: 'hold-near-reader-svg',
  at: still([113, 181]),
  size: [117, 118],
  isClipped: true,
  opacity: moving(
    [
      [22.2, 0],
      [30, 100],
    ],
    STEEP,
  ),
  holds: [
    part('Slot', painted('Line', path('M49 92L68 92'), { stroke: BLACK, width: 3 })),
    part('Screen', painted('Line', path('M49 62L68 62'), { stroke: BLACK, width: 3 })),
    part(
      'Waves',
      painted(
        'Path',
        path('M50 34C55 29.5 62 29.5 67 34M43 26C52 18 65 18 74 26M36 18C49 7 68 7 81 18'),
        {
          stroke: BLACK,
          width: 3.5,
        },
      ),
    ),
    part(
      'Reader',
      painted(
        'Path',
        path(
          'M46 46L71 46C75 46 78 49 78 53L78 99C78 103 75 106 71 106L46 106C42 106 39 103 39 99L39 53C39 49 42 46 46 46Z',
        ),
        { stroke: BLACK, width: 3.5, fill: WHITE },
      ),
    ),
    part('Light', painted('Circle', circle(58.5, 62, 88), { fill: MINT })),
    part('Tile', painted('Rectangle', rectangle([0, 0, 117, 118]), { fill: WHITE })),
  ],
};

const ground = {
  name: 'Card-during-background',
  shapes: [painted('Rectangle', rectangle([0, 0, FRAME.w, FRAME.h]), { fill: WHITE })],
};

const payWithCard: Group = {
  name: 'PaywithLumoraCard',
  at: moving([
    [0, [10, 222, 0]],
    [3.6, [8, 220, 0]],
    [30, [10, 222, 0]],
  ]),
  size: [102, 13],
  isClipped: true,
  holds: [part('Caption', words('Letters', 'Pay with Varnel', 1, 10, 8, 1.3))],
};

const wordmark: Group = {
  name: 'Group',
  at: moving([
    [0, [12, 238, 0]],
    [30, [8, 246, 0]],
  ]),
  size: [102, 20],
  isClipped: true,
  holds: [
    part('Mark', varnelMark(BLACK, [1, 1], 8.5)),
    part('Name', words('Letters', 'varnel', 24, 15, 12, 2.4)),
  ],
};

const note = part('Note', words('Letters', 'Confirm to pay', 17, 246.5, 11, 1.7));
const noteGB = part(
  'Arrow',
  painted('Line', path('M200 242L232 242M224 234L232 242L224 250'), { stroke: BLACK, width: 2 }),
);

function timeline(elements: readonly (Part | Group)[]) {
  const { assets, layers } = nestElements([...elements, ground], FRAME);
  // The ground is drawn by the document itself.
  const groundAsset = assets.pop();
  const drawn = groundAsset?.layers.find(layer => layer.nm === ground.name);
  layers[layers.length - 1] = { ...drawn, ind: layers.length };
  return {
    v: '5.6.4',
    fr: 30,
    ...FRAME,
    nm: 'Timeline',
    ddd: 0,
    assets,
    layers,
    markers: [],
    fonts: { list: [] },
    meta: { a: '', k: '', d: 'Timeline', g: 'scripts/buildAnimations', tc: '' },
  };
}

export const cardActivateAnimation = timeline([reader, cardWith(lumoraMark), panel(note), outline]);

/** The British brand is Varnel. */
export const cardActivateAnimationGB = timeline([
  reader,
  cardWith(varnelMark(MINT, [206, 19], 15.5)),
  payWithCard,
  wordmark,
  panel(noteGB),
  outline,
]);
