/*
 * A solid disc of radius 10 with a minus bar inside it.
 */
import { type IconProps, Glyph } from './Glyph';

export function SubtractIcon(props: IconProps) {
  return (
    <Glyph
      {...props}
      solid="M12 22a10 10 0 1 1 10-10 10 10 0 0 1-10 10ZM17 12a1 1 0 0 0-1-1h-8a1 1 0 0 0 0 2h8a1 1 0 0 0 1-1Z"
    />
  );
}
