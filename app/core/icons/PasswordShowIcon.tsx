/*
 * An open eye in outline, with a ring of radius 2.8 as iris.
 */
import { type IconProps, Glyph } from './Glyph';

export function PasswordShowIcon(props: IconProps) {
  return (
    <Glyph
      {...props}
      line="M2.5 12S6 5.5 12 5.5 21.5 12 21.5 12 18 18.5 12 18.5 2.5 12 2.5 12ZM9.2 12a2.8 2.8 0 1 0 5.6 0a2.8 2.8 0 1 0 -5.6 0Z"
    />
  );
}
