/*
 * Draws a solid padlock with the keyhole as a hole; the stroked shackle ends at y 10, where the
 * body starts.
 */
import { type ColorIconProps, Glyph } from './Glyph';

export function LockIcon(props: ColorIconProps) {
  return (
    <Glyph
      {...props}
      solid="M5.2 10h13.6a1.2 1.2 0 0 1 1.2 1.2v9.6a1.2 1.2 0 0 1-1.2 1.2h-13.6a1.2 1.2 0 0 1-1.2-1.2v-9.6a1.2 1.2 0 0 1 1.2-1.2ZM11.2 16.47a1.5 1.5 0 1 1 1.6 0v1.33a.8 .8 0 0 1-1.6 0Z"
      line="M7.5 10V7.5a4.5 4.5 0 0 1 9 0V10"
    />
  );
}
