/*
 * Draws the same outline as `ChevronIconThin` pointing down.
 */
import { type ColorIconProps, Glyph } from './Glyph';

export function ChevronIconThinDown(props: ColorIconProps) {
  return <Glyph {...props} line="M3.5 8l8.5 8.5L20.5 8" />;
}
