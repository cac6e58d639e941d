/*
 * A solid price tag, with a circle of radius 1.7 near its upper right corner for the hole.
 */
import { type IconProps, Glyph } from './Glyph';

export function TagFilledIcon(props: IconProps) {
  return (
    <Glyph
      {...props}
      solid="M19.4 2.3h-7.3a1.3 1.3 0 0 0-.92 .38l-8.6 8.6a1.3 1.3 0 0 0 0 1.84l8.3 8.3a1.3 1.3 0 0 0 1.84 0l8.6-8.6a1.3 1.3 0 0 0 .38-.92v-7.3q0-.95-.67-1.63-.68-.67-1.63-.67ZM16.4 9.3a1.7 1.7 0 1 1 1.7-1.7 1.7 1.7 0 0 1-1.7 1.7Z"
    />
  );
}
