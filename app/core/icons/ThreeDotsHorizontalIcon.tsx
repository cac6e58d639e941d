/*
 * Three solid dots of radius 2, centred at x 5, 12 and 19.
 */
import { type IconProps, Glyph } from './Glyph';

export function ThreeDotsHorizontalIcon(props: IconProps) {
  return (
    <Glyph
      {...props}
      solid="M3 12a2 2 0 1 0 4 0a2 2 0 1 0 -4 0ZM10 12a2 2 0 1 0 4 0a2 2 0 1 0 -4 0ZM17 12a2 2 0 1 0 4 0a2 2 0 1 0 -4 0Z"
    />
  );
}
