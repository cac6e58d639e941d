/*
 * Draws a closing cross from two diagonal strokes that meet at 12, 12.
 */
import { type ColorIconProps, Glyph } from './Glyph';

export function CloseIconThicker(props: ColorIconProps) {
  // The width and path follow the spread, so callers cannot override them.
  return <Glyph {...props} lineWidth={3} line="M4.5 4.5l15 15M19.5 4.5l-15 15" />;
}
