/*
 * The loudspeaker of `MuteIcon`, with two sound waves for the cross.
 */
import { type ColorIconProps, Glyph } from './Glyph';

export function UnmuteIcon(props: ColorIconProps) {
  return (
    <Glyph
      {...props}
      line="M3.5 9.5h3.5l5-4v13l-5-4H3.5zM15.5 9.2a4 4 0 0 1 0 5.6M18.3 6.5a8 8 0 0 1 0 11"
    />
  );
}
