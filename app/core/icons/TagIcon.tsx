/*
 * A price tag in outline; its hole is a solid dot of radius 1.6, hence both `solid` and `line`.
 */
import { type ColorIconProps, Glyph } from './Glyph';

export function TagIcon(props: ColorIconProps) {
  return (
    <Glyph
      {...props}
      solid="M14.700000000000001 7.7a1.6 1.6 0 1 0 3.2 0a1.6 1.6 0 1 0 -3.2 0Z"
      line="M12.3 3.3h6.9a1.5 1.5 0 0 1 1.5 1.5v6.9a1.5 1.5 0 0 1-.4 1L12.7 20.3a1.5 1.5 0 0 1-2.1 0L3.7 13.4a1.5 1.5 0 0 1 0-2.1L11.3 3.7a1.5 1.5 0 0 1 1-.4Z"
    />
  );
}
