import { Circle, Ellipse, Path, Svg } from 'react-native-svg';

import { palette } from '#/core/styles/palette';

const PIN = 'M16 30.2C11.6 25.6 4.6 20.4 4.6 12.8a11.4 11.4 0 0 1 22.8 0c0 7.6-7 12.8-11.4 17.4Z';
const BAG = 'M11.3 10.6h9.4l.7 7a1 1 0 0 1-1 1.1h-8.8a1 1 0 0 1-1-1.1Z';
const HANDLE = 'M13.5 11V9.4a2.5 2.5 0 0 1 5 0V11';

const pin = (size: number, fill: string, rim: string, bag: string) => (
  <Svg width={size} height={size} viewBox="0 0 32 32" fill="none">
    <Ellipse cx={16} cy={30.4} rx={4.5} ry={1.5} fill={palette.blackTransparent20} />
    <Path d={PIN} fill={fill} stroke={rim} strokeWidth={1.5} strokeLinejoin="round" />
    <Path d={BAG} fill={bag} />
    <Path d={HANDLE} stroke={bag} strokeWidth={1.4} strokeLinecap="round" />
  </Svg>
);

export const defaultMarker = pin(32, palette.black, palette.white, palette.white);
export const selectedMarker = pin(44, palette.primary, palette.black, palette.black);

export const clusterMarker = (
  <Svg width={32} height={32} viewBox="0 0 32 32">
    <Circle cx={16} cy={16.5} r={15.5} fill={palette.blackTransparent20} />
    <Circle
      cx={16}
      cy={15.5}
      r={14.2}
      fill={palette.black}
      stroke={palette.white}
      strokeWidth={2}
    />
  </Svg>
);
