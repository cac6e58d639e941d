interface ColourItem {
  ty: string;
  c?: { a: number; k: number[] };
  [field: string]: unknown;
}

export interface AnimationLayer {
  shapes: { it: ColourItem[]; [field: string]: unknown }[];
  [field: string]: unknown;
}

const FRAMES = 72;
const BEAT = 10;
const EASE = { i: { x: [0.4, 0.4], y: [1, 1] }, o: { x: [0.6, 0.6], y: [0, 0] } };

const still = (k: number | number[]) => ({ a: 0, k });

/** A dot that rises and falls once a round, a beat after its neighbour. */
const dot = (index: number): AnimationLayer => {
  const start = 6 + index * BEAT;
  const x = 26 + index * 24;
  return {
    ddd: 0,
    ind: index + 1,
    ty: 4,
    nm: `dot ${index + 1}`,
    sr: 1,
    ks: {
      o: still(100),
      r: still(0),
      p: {
        a: 1,
        k: [
          { ...EASE, t: start, s: [x, 25, 0] },
          { ...EASE, t: start + BEAT, s: [x, 15, 0] },
          { t: start + 2 * BEAT, s: [x, 25, 0] },
        ],
      },
      a: still([0, 0, 0]),
      s: still([100, 100, 100]),
    },
    ao: 0,
    shapes: [
      {
        ty: 'gr',
        nm: 'dot',
        it: [
          { ty: 'el', d: 1, s: still([12, 12]), p: still([0, 0]), nm: 'circle' },
          { ty: 'fl', c: { a: 0, k: [0, 0, 0, 1] }, o: still(100), r: 1, nm: 'fill' },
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

export const loadingLogoAnimation = {
  v: '5.7.0',
  fr: 60,
  ip: 0,
  op: FRAMES,
  w: 100,
  h: 50,
  nm: 'loading',
  ddd: 0,
  assets: [],
  layers: [0, 1, 2].map(dot),
};
