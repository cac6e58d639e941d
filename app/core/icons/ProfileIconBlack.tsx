/*
 * A solid head above rounded shoulders; the props type lets callers choose a colour.
 */
import { type ColorIconProps, Glyph } from './Glyph';

export function ProfileIconBlack(props: ColorIconProps) {
  return (
    <Glyph
      {...props}
      solid="M7 7a5 5 0 1 0 10 0a5 5 0 1 0 -10 0ZM12 14c-5 0-8.7 2.2-9.4 5.8-.2 1.2.7 2.2 1.9 2.2h15c1.2 0 2.1-1 1.9-2.2C20.7 16.2 17 14 12 14Z"
    />
  );
}
