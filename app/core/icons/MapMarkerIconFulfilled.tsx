/*
 * A solid map pin, with a circle of radius 3 as second contour.
 */
import { type ColorIconProps, Glyph } from './Glyph';

export function MapMarkerIconFulfilled(props: ColorIconProps) {
  return (
    <Glyph
      {...props}
      solid="M4 10a8 8 0 0 1 16 0c0 5.4-4.8 9.2-7.2 11.6a1.15 1.15 0 0 1-1.6 0c-2.4-2.4-7.2-6.2-7.2-11.6ZM12 13a3 3 0 1 1 3-3 3 3 0 0 1-3 3Z"
    />
  );
}
