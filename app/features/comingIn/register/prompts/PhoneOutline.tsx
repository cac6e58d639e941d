import { LinearGradient, Rect, Stop, Svg } from 'react-native-svg';

import { palette } from '#/core/styles/palette';

/** The upper part of a phone, which fades into the page. */
export const PhoneOutline = () => (
  <Svg
    aria-hidden
    width="100%"
    height="100%"
    viewBox="0 0 240 340"
    preserveAspectRatio="xMidYMin meet"
  >
    <LinearGradient id="phoneFrame" x1="0" y1="0" x2="0" y2="1">
      <Stop offset="0" stopColor="#D5D8DE" />
      <Stop offset="0.85" stopColor={palette.white} />
    </LinearGradient>
    <Rect width={240} height={400} rx={38} fill="url(#phoneFrame)" />
    <Rect x={10} y={10} width={220} height={400} rx={29} fill={palette.white} />
    <Rect x={90} y={20} width={60} height={14} rx={7} fill="#D5D8DE" />
  </Svg>
);
