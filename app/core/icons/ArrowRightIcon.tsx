import { type ColorIconProps, Glyph } from './Glyph';

export function ArrowRightIcon(props: ColorIconProps) {
  return <Glyph {...props} line="M4 12h16M13 5l7 7-7 7" />;
}
