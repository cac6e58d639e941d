export const SIZES = {
  EXTRA_LARGE: 'ExtraLarge',
  LARGE: 'Large',
  REGULAR: 'Regular',
  SMALL: 'Small',
  EXTRA_SMALL: 'ExtraSmall',
} as const;

export type RingSize = (typeof SIZES)[keyof typeof SIZES];

interface Measures {
  box: number;
  ring: number;
  stroke: number;
  fontSize: number;
  lineHeight: number;
}

export const MEASURES: Record<RingSize, Measures> = {
  ExtraLarge: { box: 128, ring: 120, stroke: 14, fontSize: 20, lineHeight: 28 },
  Large: { box: 64, ring: 58, stroke: 7, fontSize: 16, lineHeight: 24 },
  Regular: { box: 48, ring: 42, stroke: 4, fontSize: 12, lineHeight: 20 },
  Small: { box: 40, ring: 34, stroke: 4, fontSize: 12, lineHeight: 20 },
  ExtraSmall: { box: 32, ring: 26, stroke: 4, fontSize: 10, lineHeight: 16 },
};

export const RING_COLOURS = {
  arc: '#3375C9',
  track: '#EFF4FB',
  frame: '#000',
  face: '#fff',
} as const;
