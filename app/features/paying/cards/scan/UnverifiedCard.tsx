import Svg, { Circle, Path, Rect } from 'react-native-svg';

import { palette } from '#/core/styles/palette';

const VIEWFINDER =
  'M4 30V14A10 10 0 0 1 14 4h16M138 4h16a10 10 0 0 1 10 10v16M30 120H14a10 10 0 0 1-10-10V94';

/** A card in the scanner's frame, with a warning. */
export const UnverifiedCard = () => (
  <Svg width={176} height={132} viewBox="0 0 176 132">
    <Path d={VIEWFINDER} fill="none" stroke={palette.black} strokeWidth={4} strokeLinecap="round" />
    <Rect x={20} y={21} width={128} height={82} rx={10} fill={palette.primary} />
    <Rect x={34} y={40} width={24} height={18} rx={4} fill={palette.white} />
    <Path
      d="M36 82h18M64 82h18M92 82h18"
      stroke={palette.black}
      strokeWidth={4}
      strokeLinecap="round"
    />
    <Circle
      cx={148}
      cy={104}
      r={23}
      fill={palette.accessory5}
      stroke={palette.white}
      strokeWidth={5}
    />
    <Path d="M148 93v13M148 115v.1" stroke={palette.white} strokeWidth={5} strokeLinecap="round" />
  </Svg>
);
