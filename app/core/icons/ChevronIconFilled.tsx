/*
 * Draws a solid triangle with rounded corners, pointing down, in black.
 */
import { type IconProps, Glyph } from './Glyph';

export function ChevronIconFilled(props: IconProps) {
  return (
    <Glyph
      {...props}
      solid="M6.5 8.3h11a1.2 1.2 0 0 1 .88 2.01l-5.5 6a1.2 1.2 0 0 1-1.76 0l-5.5-6a1.2 1.2 0 0 1 .88-2.01Z"
    />
  );
}
