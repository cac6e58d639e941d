import type { ViewProps } from 'react-native';

interface Point {
  x: number;
  y: number;
}

export interface GradientProps extends ViewProps {
  colors: readonly [string, string, ...string[]];
  /** Where each colour stands, from 0 (start) to 1 (end). */
  locations?: readonly [number, number, ...number[]];
  /** Parts of the width and height. From top to bottom where none is given. */
  start?: Point;
  end?: Point;
}
