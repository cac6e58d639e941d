import { type Camera, type Point, type Size, worldWidthAt } from './camera.web';

/**
 * The made-up land is planned on a square grid whose unit is one street block, then bent, so that
 * no two places look alike. What a view needs of it:
 */
export interface Land {
  /** Points of the screen to a block. */
  scale: number;
  toScreen: (u: number, v: number) => [x: number, y: number];
  /** The multiples of a step that lie in view, along each axis of the plan. */
  cells: (step: number, margin?: number) => { us: number[]; vs: number[] };
}

/** About 120 metres a block. */
const BLOCKS_OF_THE_WORLD = 2 ** 18;
const TILT = 0.32;
/** The lengths of the bends, in blocks. */
const BENDS = [5, 23, 97, 410, 1700, 7100];
const BEND_DEPTH = 0.13;

/** Between 0 and 1, and always the same for one place and draw. */
export const chance = (u: number, v: number, draw = 0) => {
  let mixed =
    Math.imul(u, 374_761_393) ^ Math.imul(v, 668_265_263) ^ Math.imul(draw, 1_274_126_177);
  mixed = Math.imul(mixed ^ (mixed >>> 13), 1_103_515_245);
  mixed = Math.imul(mixed ^ (mixed >>> 15), 2_246_822_507);
  return ((mixed ^ (mixed >>> 16)) >>> 0) / 2 ** 32;
};

const turn = ({ x, y }: Point, angle: number): Point => ({
  x: x * Math.cos(angle) - y * Math.sin(angle),
  y: x * Math.sin(angle) + y * Math.cos(angle),
});

export const landInView = (camera: Camera, { width, height }: Size, middle: Point): Land => {
  const scale = worldWidthAt(camera.zoom) / BLOCKS_OF_THE_WORLD;
  const centre = { x: camera.x * BLOCKS_OF_THE_WORLD, y: camera.y * BLOCKS_OF_THE_WORLD };
  // Bends of less than a point would only make lines tremble.
  const bends = BENDS.filter(length => length * BEND_DEPTH * scale > 0.7);

  const bendAt = (u: number, v: number) => {
    const bend = { x: 0, y: 0 };
    for (const length of bends) {
      bend.x += length * BEND_DEPTH * Math.sin((v + 0.4 * u) / length + length);
      bend.y += length * BEND_DEPTH * Math.sin((u - 0.3 * v) / length - length);
    }
    return bend;
  };

  const toScreen: Land['toScreen'] = (u, v) => {
    const bend = bendAt(u, v);
    const { x, y } = turn({ x: u + bend.x, y: v + bend.y }, TILT);
    return [middle.x + (x - centre.x) * scale, middle.y + (y - centre.y) * scale];
  };

  /** The bend can't be undone by a formula, but it is gentle: guessing again and again finds it. */
  const toPlan = (x: number, y: number) => {
    const bent = turn(
      { x: centre.x + (x - middle.x) / scale, y: centre.y + (y - middle.y) / scale },
      -TILT,
    );
    let guess = bent;
    for (let round = 0; round < 60; round += 1) {
      const bend = bendAt(guess.x, guess.y);
      guess = { x: bent.x - bend.x, y: bent.y - bend.y };
    }
    return guess;
  };

  const rim = [0, 0.5, 1].flatMap(x => [0, 0.5, 1].map(y => toPlan(x * width, y * height)));
  const multiples = (values: number[], step: number, margin: number) => {
    const first = Math.floor(Math.min(...values) / step) - margin;
    const last = Math.floor(Math.max(...values) / step) + margin;
    return Array.from({ length: last - first + 1 }, (_, index) => (first + index) * step);
  };
  const [us, vs] = [rim.map(({ x }) => x), rim.map(({ y }) => y)];

  return {
    scale,
    toScreen,
    cells: (step, margin = 1) => ({
      us: multiples(us, step, margin),
      vs: multiples(vs, step, margin),
    }),
  };
};
