/*
 * Draws a bare tick with a fixed pen 2.5 wide.
 */
import { type IconProps, Glyph } from './Glyph';

export function Checkmark(props: IconProps) {
  return <Glyph {...props} lineWidth={2.5} line="M4.5 12.5l5 5L19.5 7" />;
}
