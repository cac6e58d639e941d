/*
 * Draws two chain links; the second is the first turned half a circle about the centre.
 */
import { type IconProps, Glyph } from './Glyph';

export function LinkIcon(props: IconProps) {
  return (
    <Glyph
      {...props}
      line="M10 13.5a4.2 4.2 0 0 0 6.2.4l3-3a4.2 4.2 0 0 0-6-6l-1.7 1.7M14 10.5a4.2 4.2 0 0 0-6.2-.4l-3 3a4.2 4.2 0 0 0 6 6l1.7-1.7"
    />
  );
}
