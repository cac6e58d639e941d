/*
 * Draws an "i" in a ring, with a solid dot 2.7 wide over a stroked stem.
 */
import { type ColorIconProps, Glyph } from './Glyph';

export function InfoIcon(props: ColorIconProps) {
  return (
    <Glyph
      {...props}
      solid="M10.65 7.6a1.35 1.35 0 1 0 2.7 0a1.35 1.35 0 1 0 -2.7 0Z"
      line="M3 12a9 9 0 1 0 18 0a9 9 0 1 0 -18 0ZM12 11.2V17"
    />
  );
}
