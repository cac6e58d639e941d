/*
 * Draws a map pin with a solid dot in its head and a short curve of ground on either side.
 */
import { type IconProps, Glyph } from './Glyph';

export function LocationIcon(props: IconProps) {
  return (
    <Glyph
      {...props}
      solid="M10.2 8.8a1.8 1.8 0 1 0 3.6 0a1.8 1.8 0 1 0 -3.6 0Z"
      line="M12 2.8A6 6 0 0 0 6 8.8c0 4 3.7 6.6 6 9.2 2.3-2.6 6-5.2 6-9.2a6 6 0 0 0-6-6ZM8 18.8c-2 .3-3.5.8-3.5 1.4M16 18.8c2 .3 3.5.8 3.5 1.4"
    />
  );
}
