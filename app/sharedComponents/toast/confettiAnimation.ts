import type { LottieDocument } from '../../../platform/lottie.types';

const WIDTH = 390;
const HEIGHT = 844;
const FRAMES = 150;
const PIECES = 60;
const COLOURS = [
  [0.66, 0.78, 1, 1],
  [0.2, 0.28, 0.76, 1],
  [1, 0.84, 0.76, 1],
  [0.8, 0.74, 1, 1],
  [0.12, 0.54, 0.34, 1],
  [1, 0.71, 0.2, 1],
];

/** The same scatter each time: a number from 0 to 1 for each piece and trait. */
const scatter = (piece: number, trait: number) => {
  const value = Math.sin(piece * 12.9898 + trait * 78.233) * 43758.5453;
  return value - Math.floor(value);
};

const still = (k: number | number[]) => ({ a: 0, k });
const EVEN = { i: { x: [0.8], y: [0.8] }, o: { x: [0.2], y: [0.2] } };
const FALLING = { i: { x: 0.7, y: 0.8 }, o: { x: 0.3, y: 0.1 } };

const makePiece = (piece: number) => {
  const start = scatter(piece, 1) * 30;
  const end = start + 80 + scatter(piece, 2) * 40;
  const x = scatter(piece, 3) * WIDTH;
  const turns = 360 * (1 + Math.round(scatter(piece, 4) * 3));
  return {
    ddd: 0,
    ind: piece + 1,
    ty: 4,
    nm: `piece ${piece + 1}`,
    sr: 1,
    ks: {
      o: still(100),
      r: {
        a: 1,
        k: [
          { ...EVEN, t: start, s: [0] },
          { t: end, s: [turns] },
        ],
      },
      p: {
        a: 1,
        k: [
          { ...FALLING, t: start, s: [x, -20, 0] },
          { t: end, s: [x + (scatter(piece, 5) - 0.5) * 160, HEIGHT + 20, 0] },
        ],
      },
      a: still([0, 0, 0]),
      s: still([100, 100, 100]),
    },
    ao: 0,
    shapes: [
      {
        ty: 'gr',
        it: [
          {
            ty: 'rc',
            d: 1,
            s: still([6, 12 + scatter(piece, 6) * 6]),
            p: still([0, 0]),
            r: still(3),
          },
          { ty: 'fl', c: still(COLOURS[piece % COLOURS.length]), o: still(100), r: 1 },
          {
            ty: 'tr',
            p: still([0, 0]),
            a: still([0, 0]),
            s: still([100, 100]),
            r: still(0),
            o: still(100),
            sk: still(0),
            sa: still(0),
          },
        ],
      },
    ],
    ip: 0,
    op: FRAMES,
    st: 0,
    bm: 0,
  };
};

export const confettiAnimation: LottieDocument = {
  v: '5.7.0',
  fr: 60,
  ip: 0,
  op: FRAMES,
  w: WIDTH,
  h: HEIGHT,
  nm: 'confetti',
  ddd: 0,
  assets: [],
  layers: Array.from({ length: PIECES }, (_, piece) => makePiece(piece)),
};
