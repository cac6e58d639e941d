/*
 * Draws two sliders in outline; the rails stop short of the rings, leaving them empty.
 */
import { type IconProps, Glyph } from './Glyph';

export function FiltersIcon(props: IconProps) {
  return (
    <Glyph
      {...props}
      line="M3 7h7.5M16.5 7H21M3 17h4.5M13.5 17H21M11 7a2.5 2.5 0 1 0 5 0a2.5 2.5 0 1 0 -5 0ZM8 17a2.5 2.5 0 1 0 5 0a2.5 2.5 0 1 0 -5 0Z"
    />
  );
}
