/*
 * Draws an arrow leaving a frame open on the right.
 */
import { type IconProps, Glyph } from './Glyph';

export function LogoutIcon(props: IconProps) {
  return (
    <Glyph {...props} line="M13.5 4H6a2 2 0 0 0-2 2v12a2 2 0 0 0 2 2h7.5M10 12h11M17 8l4 4-4 4" />
  );
}
