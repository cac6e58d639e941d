/*
 * Draws a question mark in a ring; its dot is a solid 2.6 wide, broader than the pen.
 */
import { type ColorIconProps, Glyph } from './Glyph';

export function HelpIconOutlined(props: ColorIconProps) {
  return (
    <Glyph
      {...props}
      solid="M10.7 17.3a1.3 1.3 0 1 0 2.6 0a1.3 1.3 0 1 0 -2.6 0Z"
      line="M3 12a9 9 0 1 0 18 0a9 9 0 1 0 -18 0ZM9.2 9.6a2.9 2.9 0 1 1 4.5 2.4c-1 .7-1.7 1.2-1.7 2.3"
    />
  );
}
