import type { Colour } from './colours';

export type Motif = 'arch' | 'sun' | 'window' | 'stripes' | 'hills' | 'waves' | 'rings';

interface SceneSetting {
  /** Deep enough for white lettering. */
  wall: string;
  /** The motif and the plinths. */
  glow: string;
  floor: string;
  motif: Motif;
  /** Goods that stand out here. */
  colours: Colour[];
}

const setting = (
  wall: string,
  glow: string,
  floor: string,
  motif: Motif,
  ...colours: Colour[]
): SceneSetting => ({ wall, glow, floor, motif, colours });

/** The rooms in which goods are shown. */
export const SETTINGS = {
  forest: setting(
    '#2f5d4b',
    '#d9dfc0',
    '#21463a',
    'arch',
    'blush',
    'terracotta',
    'cream',
    'mustard',
  ),
  apricot: setting('#eda877', '#fce6c9', '#c4734a', 'window', 'navy', 'forest', 'cream', 'teal'),
  cobalt: setting(
    '#3560c9',
    '#c3d8f8',
    '#24449a',
    'rings',
    'mustard',
    'cream',
    'terracotta',
    'blush',
  ),
  teal: setting('#22797d', '#c4e4da', '#17585e', 'sun', 'terracotta', 'mustard', 'cream', 'blush'),
  sun: setting('#f0b943', '#fdeebd', '#c9822a', 'sun', 'teal', 'cherry', 'navy', 'cream'),
  violet: setting('#5d48b5', '#d5c9f7', '#41318a', 'rings', 'charcoal', 'mustard', 'blush', 'sky'),
  rose: setting('#e79ca0', '#fde4dc', '#bb6371', 'arch', 'cherry', 'forest', 'cream', 'terracotta'),
  midnight: setting('#22314f', '#ead9b8', '#162238', 'sun', 'teal', 'cherry', 'cream', 'mustard'),
  meadow: setting(
    '#a9d0c4',
    '#fbf0cd',
    '#3f7358',
    'hills',
    'terracotta',
    'mustard',
    'navy',
    'cherry',
  ),
  plum: setting('#6d2a4b', '#f1cdc6', '#4d1b36', 'stripes', 'forest', 'blush', 'mustard', 'cream'),
  sea: setting('#94cbe0', '#fdf2d3', '#c99b62', 'waves', 'cherry', 'navy', 'mustard', 'cream'),
  slate: setting(
    '#404a5a',
    '#cbd5df',
    '#2a313d',
    'stripes',
    'terracotta',
    'cream',
    'sky',
    'mustard',
  ),
  sage: setting(
    '#9db59a',
    '#eef0da',
    '#5f7d64',
    'window',
    'terracotta',
    'mustard',
    'cream',
    'navy',
  ),
  coral: setting('#e8705a', '#fddcc4', '#b8483d', 'rings', 'navy', 'cream', 'teal', 'mustard'),
  lavender: setting('#b3a2d9', '#f3ebfb', '#7a67ad', 'arch', 'cherry', 'teal', 'mustard', 'cream'),
  sand: setting(
    '#d8bf9f',
    '#f8eedd',
    '#9b7853',
    'window',
    'forest',
    'terracotta',
    'charcoal',
    'navy',
  ),
  clay: setting('#b65c3d', '#f5d6b4', '#86402b', 'arch', 'forest', 'cream', 'navy', 'mustard'),
};

export type Setting = keyof typeof SETTINGS;
