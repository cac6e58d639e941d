/*
 * Builds a looping Lottie animation in code: nine small rounded squares, spread evenly across the
 * width, drift upwards while turning once. All the figures derive from the constants below, so the
 * size, length or number of pieces can change in one place.
 */
import type { LottieDocument } from '../../../platform/lottie.types';
import {
  makeAnimation,
  moving,
  movingShape,
  still,
} from '../../sharedComponents/animations/movingShape';

const WIDTH = 390;
const HEIGHT = 320;
const FRAMES = 300;
const PIECES = 9;
const COLOURS = [
  [1, 1, 1, 1],
  [0.2, 0.28, 0.76, 1],
  [1, 0.84, 0.76, 1],
];

/**
 * Handles on the diagonal make the easing linear, so the speed doesn't dip at the loop's seam.
 */
const EVEN = { i: { x: 0.5, y: 0.5 }, o: { x: 0.5, y: 0.5 } };
/**
 * The same handles as lists, one entry per dimension, for the single-valued turn.
 */
const EVEN_TURN = { i: { x: [0.5], y: [0.5] }, o: { x: [0.5], y: [0.5] } };

/** Each piece rises through the picture once, and stands where it began when the loop starts again. */
const makePiece = (piece: number) => {
  const x = (WIDTH * (piece + 0.5)) / PIECES;
  // Steps of 4 modulo 9 give each piece its own height, since the two share no factor: 0, 4, 8, 3,
  // 7, 2, 6, 1, 5 ninths.
  const startY = (HEIGHT * ((piece * 4) % PIECES)) / PIECES;
  const top = -12;
  const bottom = HEIGHT + 12;
  // The frame at which a piece leaves the top, at a steady speed over the whole path. Piece 1
  // starts at 142.2, so it has 154.2 of 344 to go and turns over at about frame 134.5. The hold
  // there (`h: 1`) makes it jump to the bottom one frame later, instead of gliding back down
  // through the picture.
  const turnover = (FRAMES * (startY - top)) / (bottom - top);
  return movingShape({
    name: `sparkle ${piece + 1}`,
    index: piece,
    frames: FRAMES,
    outline: { ty: 'rc', s: still([6, 6]), r: still(1.5) },
    colour: COLOURS[piece % COLOURS.length],
    place: moving([
      { ...EVEN, t: 0, s: [x, startY, 0] },
      { t: turnover, s: [x, top, 0], h: 1 },
      { ...EVEN, t: turnover + 1, s: [x, bottom, 0] },
      { t: FRAMES, s: [x, startY, 0] },
    ]),
    turn: moving([
      { ...EVEN_TURN, t: 0, s: [0] },
      { t: FRAMES, s: [360] },
    ]),
  });
};

export const sparkleAnimation: LottieDocument = makeAnimation({
  name: 'sparkles',
  width: WIDTH,
  height: HEIGHT,
  frames: FRAMES,
  layers: Array.from({ length: PIECES }, (_, piece) => makePiece(piece)),
});
