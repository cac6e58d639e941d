/*
 * Draws a clock face with two hands as one line.
 */
import { type IconProps, Glyph } from './Glyph';

export function ClockIcon(props: IconProps) {
  return <Glyph {...props} line="M3 12a9 9 0 1 0 18 0a9 9 0 1 0 -18 0ZM12 6.8V12l3.3 2.3" />;
}
