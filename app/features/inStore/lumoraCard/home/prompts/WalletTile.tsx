import Svg, { Path, Rect } from 'react-native-svg';

import { palette } from '#/core/styles/palette';

/** A wallet app's icon: a card that is being tapped. */
export const WalletTile = ({ size }: { size: number }) => (
  <Svg aria-hidden height={size} viewBox="0 0 40 40" width={size}>
    <Rect fill={palette.secondary} height={40} rx={12} width={40} />
    <Rect fill={palette.white} height={13} rx={2.5} width={18} x={6} y={13.5} />
    <Path d="M6 18h18" stroke={palette.secondary} strokeWidth={2} />
    <Path
      d="M27.5 16.5a6 6 0 0 1 0 7M31.5 14a10.5 10.5 0 0 1 0 12"
      fill="none"
      stroke={palette.white}
      strokeLinecap="round"
      strokeWidth={1.8}
    />
  </Svg>
);
