/*
 * Draws a solid camera whose lens is a round hole of radius 4, so the background shows through.
 */
import { type ColorIconProps, Glyph } from './Glyph';

export function FlatCameraIcon(props: ColorIconProps) {
  return (
    <Glyph
      {...props}
      solid="M9 4.5h6a1 1 0 0 1 .89 .55l.73 1.45h3.88a1.5 1.5 0 0 1 1.5 1.5v11a1.5 1.5 0 0 1-1.5 1.5h-17a1.5 1.5 0 0 1-1.5-1.5v-11a1.5 1.5 0 0 1 1.5-1.5h3.88l.73-1.45a1 1 0 0 1 .89-.55ZM12 17.2a4 4 0 1 1 4-4 4 4 0 0 1-4 4Z"
    />
  );
}
