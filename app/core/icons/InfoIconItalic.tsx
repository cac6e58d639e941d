/*
 * Draws `InfoIcon` with a slanted stem and its dot moved 1.3 to the right.
 */
import { type ColorIconProps, Glyph } from './Glyph';

export function InfoIconItalic(props: ColorIconProps) {
  return (
    <Glyph
      {...props}
      solid="M11.950000000000001 7.6a1.35 1.35 0 1 0 2.7 0a1.35 1.35 0 1 0 -2.7 0Z"
      line="M3 12a9 9 0 1 0 18 0a9 9 0 1 0 -18 0ZM12.6 11.2L11.2 17"
    />
  );
}
