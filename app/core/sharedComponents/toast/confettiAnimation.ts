import type { LottieDocument } from '#/platform/views/lottie.types';
import { makeAnimation, moving, movingShape, still } from '../animations/movingShape';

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

const EVEN = { i: { x: [0.8], y: [0.8] }, o: { x: [0.2], y: [0.2] } };
const FALLING = { i: { x: 0.7, y: 0.8 }, o: { x: 0.3, y: 0.1 } };

const makePiece = (piece: number) => {
  const start = scatter(piece, 1) * 30;
  const end = start + 80 + scatter(piece, 2) * 40;
  const x = scatter(piece, 3) * WIDTH;
  const turns = 360 * (1 + Math.round(scatter(piece, 4) * 3));
  return movingShape({
    name: `piece ${piece + 1}`,
    index: piece,
    frames: FRAMES,
    outline: { ty: 'rc', s: still([6, 12 + scatter(piece, 6) * 6]), r: still(3) },
    colour: COLOURS[piece % COLOURS.length],
    place: moving([
      { ...FALLING, t: start, s: [x, -20, 0] },
      { t: end, s: [x + (scatter(piece, 5) - 0.5) * 160, HEIGHT + 20, 0] },
    ]),
    turn: moving([
      { ...EVEN, t: start, s: [0] },
      { t: end, s: [turns] },
    ]),
  });
};

export const confettiAnimation: LottieDocument = makeAnimation({
  name: 'confetti',
  width: WIDTH,
  height: HEIGHT,
  frames: FRAMES,
  layers: Array.from({ length: PIECES }, (_, piece) => makePiece(piece)),
});
