/*
 * Draws three equal bars, 6 units apart.
 */
import { type IconProps, Glyph } from './Glyph';

export function HamburgerIcon(props: IconProps) {
  return <Glyph {...props} line="M4 6h16M4 12h16M4 18h16" />;
}
