import { Circle, G, Path, Rect, Svg } from 'react-native-svg';

import { palette } from '#/core/styles/palette';

const { primary, secondary, accessory1, accessory2, accessory3, black, white } = palette;

const STAR = 'm0-9 2.5 6.5L9 0 2.5 2.5 0 9l-2.5-6.5L-9 0l6.5-2.5Z';
const pen = { strokeWidth: 4, strokeLinecap: 'round', strokeLinejoin: 'round' } as const;

/** Shopping bags beside a phone that ticks off payments. It has no words, so it serves every language. */
export const PayLaterPicture = () => (
  <Svg
    width="100%"
    height="100%"
    viewBox="0 0 360 196"
    preserveAspectRatio="xMidYMax slice"
    fill="none"
  >
    <Rect width={360} height={196} fill={primary} />
    <Circle cx={180} cy={176} r={150} fill={accessory3} />
    <Path d="M66 108V96a20 20 0 0 1 40 0v12" stroke={black} {...pen} />
    <Path d="M48 104h76l7 92H41Z" fill={accessory2} />
    <Path d="M68 142q18 18 36 0" stroke={white} {...pen} />
    <Path d="M258 92V80a19 19 0 0 1 38 0v12" stroke={black} {...pen} />
    <Path d="M242 88h70l7 108h-84Z" fill={secondary} />
    <Path d="M232 142v-8a14 14 0 0 1 28 0v8" stroke={black} {...pen} />
    <Path d="M218 138h56l5 58h-66Z" fill={accessory1} />
    <Rect x={128} y={30} width={100} height={190} rx={18} fill={black} />
    <Rect x={134} y={36} width={88} height={180} rx={13} fill={white} />
    <Rect x={164} y={42} width={28} height={6} rx={3} fill={black} />
    {[76, 112, 148].map((y, index) => (
      <G key={y}>
        <Circle cx={155} cy={y} r={11} fill={index < 2 ? secondary : accessory3} />
        {index < 2 ? (
          <Path d={`m150 ${y} 4 4 7-8`} stroke={white} {...pen} strokeWidth={3} />
        ) : null}
        <Rect x={173} y={y - 8} width={38} height={6} rx={3} fill={black} />
        <Rect x={173} y={y + 3} width={24} height={5} rx={2.5} fill={primary} />
      </G>
    ))}
    {['44 52', '104 34', '262 32', '326 58'].map(place => (
      <Path key={place} d={STAR} fill={white} transform={`translate(${place})`} />
    ))}
  </Svg>
);
