interface ShapeItem {
  ty: string;
  c?: { a: number; k: number[] };
  [field: string]: unknown;
}

/** A layer of an animation document. */
export interface AnimationLayer {
  shapes: { it: ShapeItem[]; [field: string]: unknown }[];
  [field: string]: unknown;
}

/** A value that stays, and one that follows its key frames. */
export const still = (k: number | number[]) => ({ a: 0, k });
export const moving = (k: object[]) => ({ a: 1, k });

interface MovingShape {
  name: string;
  index: number;
  /** Length of the animation. */
  frames: number;
  /** The outline, without its place. */
  outline: ShapeItem;
  /** Red, green, blue and alpha, from 0 to 1. */
  colour: number[];
  place: ReturnType<typeof moving | typeof still>;
  turn?: ReturnType<typeof moving>;
  /** In per cent. */
  size?: ReturnType<typeof moving>;
}

/** A filled shape that moves. Its colour is the second item of its group. */
export const movingShape = ({
  name,
  index,
  frames,
  outline,
  colour,
  place,
  turn,
  size,
}: MovingShape): AnimationLayer => ({
  ddd: 0,
  ind: index + 1,
  ty: 4,
  nm: name,
  sr: 1,
  ks: {
    o: still(100),
    r: turn ?? still(0),
    p: place,
    a: still([0, 0, 0]),
    s: size ?? still([100, 100, 100]),
  },
  ao: 0,
  shapes: [
    {
      ty: 'gr',
      it: [
        { ...outline, d: 1, p: still([0, 0]) },
        { ty: 'fl', c: still(colour) as { a: number; k: number[] }, o: still(100), r: 1 },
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
  op: frames,
  st: 0,
  bm: 0,
});

interface Film {
  name: string;
  width: number;
  height: number;
  frames: number;
  /** Frames a second. */
  rate?: number;
  layers: AnimationLayer[];
}

export const makeAnimation = ({ name, width, height, frames, rate = 60, layers }: Film) => ({
  v: '5.7.0',
  fr: rate,
  ip: 0,
  op: frames,
  w: width,
  h: height,
  nm: name,
  ddd: 0,
  assets: [],
  layers,
});
