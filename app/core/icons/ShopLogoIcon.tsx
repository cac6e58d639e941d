/*
 * A shop front in outline: walls, an awning of three scallops, and a door.
 */
import { type IconProps, Glyph } from './Glyph';

export function ShopLogoIcon(props: IconProps) {
  return (
    <Glyph
      {...props}
      line="M4.5 11v8a1.5 1.5 0 0 0 1.5 1.5h12a1.5 1.5 0 0 0 1.5-1.5v-8M5.5 3.5h13L21 8.5a3 3 0 0 1-6 0 3 3 0 0 1-6 0 3 3 0 0 1-6 0ZM9.5 20.5V15h5v5.5"
    />
  );
}
