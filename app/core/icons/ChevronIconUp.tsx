/*
 * Draws a chevron pointing up with the default pen.
 */
import { type ColorIconProps, Glyph } from './Glyph';

export function ChevronIconUp(props: ColorIconProps) {
  return <Glyph {...props} line="M3.5 16L12 7.5l8.5 8.5" />;
}
