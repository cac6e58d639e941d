/*
 * Draws a solid disc of radius 10 whose cross is a hole, so the background shows through it.
 */
import { type IconProps, Glyph } from './Glyph';

export function CircleCrossIcon(props: IconProps) {
  return (
    <Glyph
      {...props}
      solid="M12 22a10 10 0 1 1 10-10 10 10 0 0 1-10 10ZM16.21 9.21l-2.8 2.79 2.8 2.79a1 1 0 0 1-1.42 1.42l-2.79-2.8-2.79 2.8a1 1 0 0 1-1.42-1.42l2.8-2.79-2.8-2.79a1 1 0 0 1 1.42-1.42l2.79 2.8 2.79-2.8a1 1 0 0 1 1.42 1.42Z"
    />
  );
}
