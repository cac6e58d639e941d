/*
 * Draws a tick on a filled disc, with a separate colour for each.
 */
import { Circle, Path } from 'react-native-svg';

import { palette } from '#/core/styles/palette';
import { type ColorIconProps, IconBox } from './Glyph';

type Props = ColorIconProps & { checkColor?: string };

/** A tick in `checkColor` on a disc in `color`. */
export function CheckIcon({ color = palette.black, checkColor = palette.white, ...box }: Props) {
  // With radius 12 the disc touches all four sides of the default 24 grid, so nothing is left as
  // margin.
  return (
    <IconBox {...box}>
      <Circle cx={12} cy={12} r={12} fill={color} />
      <Path
        d="M7 12.5l3.5 3.5L17 8.5"
        stroke={checkColor}
        strokeWidth={2}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </IconBox>
  );
}
