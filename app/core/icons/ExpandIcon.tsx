/*
 * Draws two arrows towards opposite corners, top right and bottom left.
 */
import { type IconProps, Glyph } from './Glyph';

export function ExpandIcon(props: IconProps) {
  return <Glyph {...props} line="M14 4h6v6M20 4l-6.5 6.5M10 20H4v-6M4 20l6.5-6.5" />;
}
