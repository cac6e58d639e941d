/*
 * Draws a solid disc with the "i" cut out of it, so the background shows through the letter.
 */
import { type ColorIconProps, Glyph } from './Glyph';

export function InfoIconBlack(props: ColorIconProps) {
  return (
    <Glyph
      {...props}
      solid="M2 12a10 10 0 1 0 10-10 10 10 0 0 0-10 10ZM12 8.95a1.35 1.35 0 1 1 1.35-1.35 1.35 1.35 0 0 1-1.35 1.35ZM13 11.2v5.8a1 1 0 0 1-2 0v-5.8a1 1 0 0 1 2 0Z"
    />
  );
}
