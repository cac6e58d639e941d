/*
 * A solid shield with a tick inside it as a second contour; its upper edge rises to a blunt point
 * at the middle.
 */
import { type IconProps, Glyph } from './Glyph';

export function SecureIcon(props: IconProps) {
  return (
    <Glyph
      {...props}
      solid="M19.42 5.08l-7-2.6a1.2 1.2 0 0 0-.84 0l-7 2.6a1.2 1.2 0 0 0-.78 1.12v5.3q0 3.48 2.16 6.11 1.96 2.38 5.58 3.9a1.2 1.2 0 0 0 .92 0q3.62-1.52 5.58-3.9 2.16-2.63 2.16-6.11v-5.3a1.2 1.2 0 0 0-.78-1.12ZM9.41 11.29l1.67 1.67 3.59-3.84a1 1 0 0 1 1.46 1.36l-4.3 4.6a1 1 0 0 1-1.44 .03l-2.4-2.4a1 1 0 0 1 1.42-1.42Z"
    />
  );
}
