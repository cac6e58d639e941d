/*
 * Draws a label with a round hole near its corner, as one solid path handed to Glyph.
 */
import { type ColorIconProps, Glyph } from './Glyph';

export function TagIcon(props: ColorIconProps) {
  return (
    <Glyph
      {...props}
      solid="M19.5 2.2h-7.6a1.3 1.3 0 0 0-.92 .38l-8.5 8.5a1.3 1.3 0 0 0 0 1.84l8.6 8.6a1.3 1.3 0 0 0 1.84 0l8.5-8.5a1.3 1.3 0 0 0 .38-.92v-7.6q0-2.3-2.3-2.3ZM15.1 8.9a1.7 1.7 0 1 1 1.2 .5 1.7 1.7 0 0 1-1.2-.5Z"
    />
  );
}
