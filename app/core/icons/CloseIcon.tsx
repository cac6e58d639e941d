/*
 * Draws a cross from 5 to 19 on the grid.
 */
import { type ColorIconProps, Glyph } from './Glyph';

export function CloseIcon(props: ColorIconProps) {
  return <Glyph {...props} line="M5 5l14 14M19 5L5 19" />;
}
