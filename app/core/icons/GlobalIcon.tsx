/*
 * Draws a globe: a ring, its equator and two meridians joined in one closed curve.
 */
import { type IconProps, Glyph } from './Glyph';

export function GlobalIcon(props: IconProps) {
  return (
    <Glyph
      {...props}
      line="M3 12a9 9 0 1 0 18 0a9 9 0 1 0 -18 0ZM3 12h18M12 3c2.6 2.4 3.9 5.4 3.9 9S14.6 18.6 12 21c-2.6-2.4-3.9-5.4-3.9-9S9.4 5.4 12 3Z"
    />
  );
}
