import { makeAnimation, moving, movingShape, still } from '../animations/movingShape';

const FRAMES = 72;
const BEAT = 10;
const EASE = { i: { x: [0.4, 0.4], y: [1, 1] }, o: { x: [0.6, 0.6], y: [0, 0] } };
const BLACK = [0, 0, 0, 1];

/** A dot that rises and falls once a round, a beat after its neighbour. */
const dot = (index: number) => {
  const start = 6 + index * BEAT;
  const x = 26 + index * 24;
  return movingShape({
    name: `dot ${index + 1}`,
    index,
    frames: FRAMES,
    outline: { ty: 'el', s: still([12, 12]) },
    colour: BLACK,
    place: moving([
      { ...EASE, t: start, s: [x, 25, 0] },
      { ...EASE, t: start + BEAT, s: [x, 15, 0] },
      { t: start + 2 * BEAT, s: [x, 25, 0] },
    ]),
  });
};

export const loadingDotsAnimation = makeAnimation({
  name: 'loading',
  width: 100,
  height: 50,
  frames: FRAMES,
  layers: [0, 1, 2].map(dot),
});
