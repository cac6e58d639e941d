/*
 * A solid navigation arrowhead with rounded corners, pointing to the upper right.
 */
import { type ColorIconProps, Glyph } from './Glyph';

export function NavigationIcon(props: ColorIconProps) {
  return (
    <Glyph
      {...props}
      solid="M4 10.21l15-6.8a1.2 1.2 0 0 1 1.59 1.59l-6.8 15a1.2 1.2 0 0 1-2.23-.13l-1.81-5.62-5.62-1.81a1.2 1.2 0 0 1-.13-2.23Z"
    />
  );
}
