/*
 * A solid receipt with a zigzag lower edge; two rounded bars inside it, each 2 high, stand for
 * printed rows.
 */
import { type ColorIconProps, Glyph } from './Glyph';

export function OrdersIcon(props: ColorIconProps) {
  return (
    <Glyph
      {...props}
      solid="M18.5 2.3h-13a1.2 1.2 0 0 0-1.2 1.2v17.2a1.2 1.2 0 0 0 1.91 .97l2.54-1.88 2.54 1.88a1.2 1.2 0 0 0 1.42 0l2.54-1.88 2.54 1.88a1.2 1.2 0 0 0 1.91-.97v-17.2a1.2 1.2 0 0 0-1.2-1.2ZM9 7h6a1 1 0 0 1 0 2h-6a1 1 0 0 1 0-2ZM9 11.5h6a1 1 0 0 1 0 2h-6a1 1 0 0 1 0-2Z"
    />
  );
}
