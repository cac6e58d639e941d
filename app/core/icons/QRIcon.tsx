/*
 * Three rounded squares in the corners of a code, with a few short strokes filling the fourth
 * corner.
 */
import { type IconProps, Glyph } from './Glyph';

export function QRIcon(props: IconProps) {
  return (
    <Glyph
      {...props}
      line="M5 4h4a1 1 0 0 1 1 1v4a1 1 0 0 1 -1 1h-4a1 1 0 0 1 -1 -1v-4a1 1 0 0 1 1 -1ZM15 4h4a1 1 0 0 1 1 1v4a1 1 0 0 1 -1 1h-4a1 1 0 0 1 -1 -1v-4a1 1 0 0 1 1 -1ZM5 14h4a1 1 0 0 1 1 1v4a1 1 0 0 1 -1 1h-4a1 1 0 0 1 -1 -1v-4a1 1 0 0 1 1 -1ZM14 14h2M20 14v2M14 20h2M17.5 17.5h2.5V20"
    />
  );
}
