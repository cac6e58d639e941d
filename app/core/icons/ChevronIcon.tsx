/*
 * Draws a heavy chevron pointing right, 3 wide.
 */
import { type ColorIconProps, Glyph } from './Glyph';

export function ChevronIcon(props: ColorIconProps) {
  return <Glyph {...props} lineWidth={3} line="M9 4.5l7.5 7.5L9 19.5" />;
}
