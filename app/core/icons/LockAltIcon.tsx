/*
 * Draws a padlock in outline, with body, shackle and keyhole in a single path.
 */
import { type IconProps, Glyph } from './Glyph';

export function LockAltIcon(props: IconProps) {
  return (
    <Glyph
      {...props}
      line="M6.5 10.5h11a1.5 1.5 0 0 1 1.5 1.5v7.5a1.5 1.5 0 0 1-1.5 1.5h-11a1.5 1.5 0 0 1-1.5-1.5V12a1.5 1.5 0 0 1 1.5-1.5ZM8 10.5V7a4 4 0 0 1 8 0v3.5M12 14.5v2.5"
    />
  );
}
