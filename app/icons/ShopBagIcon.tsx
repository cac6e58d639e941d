/*
 * Draws a bag from two paths handed to Glyph: a solid body with a curved slot, and a line for the
 * handle.
 */
import { type IconProps, Glyph } from './Glyph';

export function ShopBagIcon(props: IconProps) {
  return (
    <Glyph
      {...props}
      solid="M18.5 7.3h-13a1.2 1.2 0 0 0-1.2 1.1l-.9 11.3a1.2 1.2 0 0 0 1.2 1.3h14.8a1.2 1.2 0 0 0 1.2-1.3l-.9-11.3a1.2 1.2 0 0 0-1.2-1.1ZM9.9 11.2q0 2.1 2.1 2.1 2.1 0 2.1-2.1a.9 .9 0 0 1 1.8 0q0 1.62-1.14 2.76-1.14 1.14-2.76 1.14-3.9 0-3.9-3.9a.9 .9 0 0 1 1.8 0Z"
      line="M8.5 8V6.5a3.5 3.5 0 0 1 7 0V8"
    />
  );
}
