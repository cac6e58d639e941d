/*
 * Draws a light bulb in outline with two short bars below.
 */
import { type IconProps, Glyph } from './Glyph';

export function HIWIcon(props: IconProps) {
  return (
    <Glyph
      {...props}
      line="M9 18h6M10 21h4M8.5 14.8A6.5 6.5 0 1 1 15.5 14.8c-.6.4-1 1-1 1.7V18h-5v-1.5c0-.7-.4-1.3-1-1.7Z"
    />
  );
}
