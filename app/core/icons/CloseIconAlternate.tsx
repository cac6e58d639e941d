/*
 * Draws a larger cross than `CloseIcon`, with a thinner pen.
 */
import { type ColorIconProps, Glyph } from './Glyph';

export function CloseIconAlternate(props: ColorIconProps) {
  return <Glyph {...props} lineWidth={1.5} line="M4 4l16 16M20 4L4 20" />;
}
