/*
 * Draws a heart as one closed outline, starting and ending at its bottom tip.
 */
import { type IconProps, Glyph } from './Glyph';

export function FavoritesHeaderIcon(props: IconProps) {
  return (
    <Glyph
      {...props}
      line="M12 20.2C7.5 17 3 13.3 3 8.9A4.9 4.9 0 0 1 7.9 4c1.7 0 3.2.9 4.1 2.3C12.9 4.9 14.4 4 16.1 4A4.9 4.9 0 0 1 21 8.9c0 4.4-4.5 8.1-9 11.3Z"
    />
  );
}
