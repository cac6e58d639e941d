/*
 * Draws a heart by handing one solid path, along with the caller's props, to Glyph.
 */
import { type IconProps, Glyph } from './Glyph';

export function FavsIcon(props: IconProps) {
  return (
    <Glyph
      {...props}
      solid="M11.48 20.93q-9.38-6.67-9.38-12.03 0-2.4 1.7-4.1 1.7-1.7 4.1-1.7 2.49 0 4.1 1.73 1.61-1.73 4.1-1.73 2.4 0 4.1 1.7 1.7 1.7 1.7 4.1 0 5.36-9.38 12.03a.9 .9 0 0 1-1.04 0Z"
    />
  );
}
