/*
 * A head and shoulders inside a ring, with the line width fixed at 1.6.
 */
import { type ColorIconProps, Glyph } from './Glyph';

export function PersonCircleIcon(props: ColorIconProps) {
  return (
    <Glyph
      {...props}
      lineWidth={1.6}
      line="M3 12a9 9 0 1 0 18 0a9 9 0 1 0 -18 0ZM9 9.8a3 3 0 1 0 6 0a3 3 0 1 0 -6 0ZM6.3 18.6a6.3 6.3 0 0 1 11.4 0"
    />
  );
}
