/*
 * A folded map with creases at x 9 and 15.
 */
import { type ColorIconProps, Glyph } from './Glyph';

export function MapViewIcon(props: ColorIconProps) {
  return (
    <Glyph {...props} line="M3 6.5l6-2.5 6 2.5 6-2.5v13.5l-6 2.5-6-2.5-6 2.5ZM9 4v13.5M15 6.5V20" />
  );
}
