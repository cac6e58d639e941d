import { Circle, G, Path, Rect, Svg } from 'react-native-svg';

import { palette } from '#/core/styles/palette';

const { black, white, primary, tertiary, secondary, accessory1, accessory2 } = palette;
const INK = {
  stroke: black,
  strokeWidth: 2.5,
  strokeLinecap: 'round',
  strokeLinejoin: 'round',
} as const;

/** Money goes from a shopping bag back to the card on a phone. */
export const RefundIllustration = ({ width }: { width: number }) => (
  <Svg aria-hidden width={width} height={width * (200 / 260)} viewBox="0 0 260 200" fill="none">
    <Circle cx={130} cy={104} r={92} fill={tertiary} />
    <G {...INK}>
      <Rect x={40} y={52} width={76} height={132} rx={14} fill={white} />
      <Path d="M69 62h18" />
      <Rect x={49} y={82} width={58} height={38} rx={6} fill={primary} />
      <Path d="M57 111h16M97 91a7 7 0 0 1 0 10" />
      <Circle cx={78} cy={150} r={14} fill={secondary} />
      <Path d="m71.5 150 4.5 4.5 8.5-9" stroke={white} />
      <Path d="M150 112h68l6 66a6 6 0 0 1-6 6h-68a6 6 0 0 1-6-6Z" fill={accessory1} />
      <Path d="M169 128v-24a15 15 0 0 1 30 0v24" />
      <Path d="M196 72C190 28 140 14 108 38m2-13-2 13 13 1" />
      <Circle cx={162} cy={31} r={16} fill={accessory2} />
      <Circle cx={162} cy={31} r={8} />
      <Path d="M124 96a12 12 0 0 1 0 16M131 90a21 21 0 0 1 0 28M22 184h216" />
    </G>
  </Svg>
);
