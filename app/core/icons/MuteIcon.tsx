/*
 * A loudspeaker with a cross to its right.
 */
import { type ColorIconProps, Glyph } from './Glyph';

export function MuteIcon(props: ColorIconProps) {
  return <Glyph {...props} line="M3.5 9.5h3.5l5-4v13l-5-4H3.5zM16 9.5l5 5M21 9.5l-5 5" />;
}
