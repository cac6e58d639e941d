/*
 * Shows a card carrying the service's mark, with an arrow badge at its lower right. The badge
 * comes last, so it covers the card's corner.
 */
import { Circle, Path, Rect } from 'react-native-svg';

import { palette } from '#/core/styles/palette';
import { IconBox, type IconProps } from './Glyph';
import { LumoraMark } from './LumoraMark';

/** The service's card with an upward arrow; drawn for dark grounds. */
export function CardUpgradeIcon({ size = 40, ...props }: IconProps) {
  // The white disc spans x 23 to 39 and y 20 to 36, just inside the 40 grid.
  return (
    <IconBox {...props} size={size} grid={40}>
      <Rect x={2} y={8} width={33} height={22} rx={4} fill={palette.primary} />
      <LumoraMark color={palette.black} transform="translate(6 12) scale(.35)" strokeWidth={5} />
      <Circle cx={31} cy={28} r={8} fill={palette.white} />
      <Path
        d="M31 32v-7.5M27.5 27.8L31 24.3l3.5 3.5"
        stroke={palette.black}
        strokeWidth={2}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </IconBox>
  );
}
