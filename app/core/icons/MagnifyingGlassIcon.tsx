/*
 * Draws a round lens with a short diagonal handle.
 */
import { type IconProps, Glyph } from './Glyph';

export function MagnifyingGlassIcon(props: IconProps) {
  return <Glyph {...props} line="M3.5 10.5a7 7 0 1 0 14 0a7 7 0 1 0 -14 0ZM15.7 15.7L21 21" />;
}
