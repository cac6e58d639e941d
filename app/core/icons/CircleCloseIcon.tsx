/*
 * Draws a cross inside a ring, both as lines.
 */
import { type IconProps, Glyph } from './Glyph';

export function CircleCloseIcon(props: IconProps) {
  return <Glyph {...props} line="M3 12a9 9 0 1 0 18 0a9 9 0 1 0 -18 0ZM9 9l6 6M15 9l-6 6" />;
}
