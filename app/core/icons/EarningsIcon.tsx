/*
 * Draws a rising line that ends in an arrowhead.
 */
import { type IconProps, Glyph } from './Glyph';

export function EarningsIcon(props: IconProps) {
  return <Glyph {...props} line="M3.5 17l6-6 4 4L21 7.5M15.5 7H21v5.5" />;
}
