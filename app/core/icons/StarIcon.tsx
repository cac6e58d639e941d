/*
 * A solid star with five points, each tip rounded by an arc of radius 1.2 instead of ending
 * sharply.
 */
import { type IconProps, Glyph } from './Glyph';

export function StarIcon(props: IconProps) {
  return (
    <Glyph
      {...props}
      solid="M13.08 3.37l2.3 4.67 5.16 .75a1.2 1.2 0 0 1 .67 2.05l-3.74 3.64 .89 5.14a1.2 1.2 0 0 1-1.75 1.26l-4.61-2.42-4.61 2.42a1.2 1.2 0 0 1-1.75-1.26l.89-5.14-3.74-3.64a1.2 1.2 0 0 1 .67-2.05l5.16-.75 2.3-4.67a1.2 1.2 0 0 1 2.16 0Z"
    />
  );
}
