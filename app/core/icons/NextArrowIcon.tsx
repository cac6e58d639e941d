/*
 * An arrow to the right, its tip at (18, 12).
 */
import { type ColorIconProps, Glyph } from './Glyph';

export function NextArrowIcon(props: ColorIconProps) {
  return <Glyph {...props} line="M6 12h12M13 7l5 5-5 5" />;
}
