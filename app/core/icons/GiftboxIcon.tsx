/*
 * Draws a gift box from four solid blocks, with the ribbon as the gap of 2 between them and the
 * bow as two stroked loops.
 */
import { type IconProps, Glyph } from './Glyph';

export function GiftboxIcon(props: IconProps) {
  return (
    <Glyph
      {...props}
      solid="M11 7.2h-7.8a1 1 0 0 0-1 1v2.6a1 1 0 0 0 1 1h7.8ZM11 12.5h-6a1 1 0 0 0-1 1v6.8a1 1 0 0 0 1 1h6ZM13 21.3v-8.8h6a1 1 0 0 1 1 1v6.8a1 1 0 0 1-1 1ZM13 11.8v-4.6h7.8a1 1 0 0 1 1 1v2.6a1 1 0 0 1-1 1Z"
      line="M12 7.2C10.5 3.6 8.7 2.5 7.3 3.2 5.7 4 6.2 7.2 12 7.2ZM12 7.2c1.5-3.6 3.3-4.7 4.7-4C18.3 4 17.8 7.2 12 7.2Z"
    />
  );
}
