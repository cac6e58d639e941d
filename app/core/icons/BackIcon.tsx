import { type ColorIconProps, Glyph } from './Glyph';

export function BackIcon(props: ColorIconProps) {
  return <Glyph {...props} line="M20 12H4M11 5l-7 7 7 7" />;
}
