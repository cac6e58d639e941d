/*
 * Three quarters of a ring, with a dot in the open quarter.
 */
import { type IconProps, Glyph } from './Glyph';

export function ProgressIcon(props: IconProps) {
  return (
    <Glyph {...props} solid="M5.1 5.2a1 1 0 1 0 2 0a1 1 0 1 0 -2 0Z" line="M12 3a9 9 0 1 1-9 9" />
  );
}
