/*
 * Builds a Lottie document in which small four-pointed stars grow from nothing to full size and
 * shrink away again, each at its own place and moment. A run takes 120 frames at 30 a second, so
 * four seconds.
 */
import {
  makeAnimation,
  moving,
  movingShape,
  still,
} from '#/core/sharedComponents/animations/movingShape';
import type { LottieDocument } from '#/platform/views/lottie.types';

const FRAMES = 120;
/** It plays as long as it is in sight, also while the consumer scrolls. */
const RATE = 30;
const WHITE = [1, 1, 1, 1];
const BLUE = [0.17, 0.38, 0.79, 1];

/** Around the title and the cards, not on them. */
const SPARKLES = [
  { x: 300, y: 22, radius: 9, start: 0, colour: WHITE },
  { x: 372, y: 14, radius: 6, start: 65, colour: BLUE },
  { x: 330, y: 74, radius: 7, start: 35, colour: BLUE },
  { x: 8, y: 92, radius: 6, start: 15, colour: WHITE },
  { x: 192, y: 312, radius: 8, start: 50, colour: WHITE },
  { x: 60, y: 316, radius: 5, start: 5, colour: BLUE },
  { x: 318, y: 310, radius: 6, start: 25, colour: WHITE },
];

/**
 * In frames, with full size reached halfway. A start plus this must stay within FRAMES, or the
 * star is cut off: the latest starts at 65 and is gone by 110.
 */
const LIFE = 45;
const EVEN = { i: { x: [0.4, 0.4, 0.4], y: [1, 1, 1] }, o: { x: [0.6, 0.6, 0.6], y: [0, 0, 0] } };
/**
 * Scale is in percent, so this hides a star before and after its turn.
 */
const NONE = [0, 0, 100];

export const sparkleAnimation: LottieDocument = makeAnimation({
  name: 'sparkles',
  width: 390,
  height: 325,
  frames: FRAMES,
  rate: RATE,
  layers: SPARKLES.map(({ x, y, radius, start, colour }, index) =>
    movingShape({
      name: `sparkle ${index + 1}`,
      index,
      frames: FRAMES,
      outline: {
        ty: 'sr',
        sy: 1,
        pt: still(4),
        r: still(0),
        ir: still(radius / 3.5),
        is: still(0),
        or: still(radius),
        os: still(0),
      },
      colour,
      place: still([x, y, 0]),
      size: moving([
        { ...EVEN, t: start, s: NONE },
        { ...EVEN, t: start + LIFE / 2, s: [100, 100, 100] },
        { t: start + LIFE, s: NONE },
      ]),
    }),
  ),
});
