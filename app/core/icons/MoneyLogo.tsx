/*
 * Draws a round black logo with five white letters, stroked rather than set in a font.
 */
import { Circle, Path } from 'react-native-svg';

import { IconBox, type IconProps } from './Glyph';

/** The mark of the sibling money app, Selvo. */
export function MoneyLogo({ size = 64, ...props }: IconProps) {
  // `grid` stays at 64, the field in which the disc and letters are laid out, while `size` sets
  // the size asked for; the disc of radius 32 spans that field.
  return (
    <IconBox {...props} size={size} grid={64}>
      <Circle cx={32} cy={32} r={32} fill="black" />
      <Path
        d="M 14.26  28.11C 13.44  27.1  11.92  26.72  10.61  27.21C 9.31  27.7  8.57  28.92  8.86  30.13C 9.15  31.33  10.38  32.2  11.8  32.2L 11.8  32.2C 13.32  32.2  14.63  33  14.93  34.12C 15.24  35.23  14.46  36.35  13.07  36.8C 11.67  37.26  10.05  36.91  9.18  35.98M 23.6  27L 17.8  27L 17.8  37L 23.6  37M 17.8  32L 22.8  32M 26.4  27L 26.4  37L 31.8  37M 34.6  27L 38.6  37L 42.6  27M 55.4  32C 55.4  34.76  53.16  37  50.4  37C 47.64  37  45.4  34.76  45.4  32C 45.4  29.24  47.64  27  50.4  27C 53.16  27  55.4  29.24  55.4  32"
        stroke="white"
        strokeWidth={2.6}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </IconBox>
  );
}
