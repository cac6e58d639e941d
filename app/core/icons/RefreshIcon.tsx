/*
 * A nearly closed circle with an arrowhead at its gap.
 */
import { type IconProps, Glyph } from './Glyph';

export function RefreshIcon(props: IconProps) {
  return <Glyph {...props} line="M20 12a8 8 0 1 1-2.5-5.8M18.5 2.5V7h-4.5" />;
}
