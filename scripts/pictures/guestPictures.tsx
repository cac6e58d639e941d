import type { ReactNode } from 'react';
import { Circle, Ellipse, Path, Rect, Svg } from 'react-native-svg';

const scene = (drawing: ReactNode) => (
  <Svg width={240} height={180} viewBox="0 0 240 180" fill="none">
    <Circle cx={120} cy={88} r={82} fill="#E6EEFF" />
    <Ellipse cx={120} cy={166} rx={86} ry={8} fill="#D6E2FB" />
    {drawing}
  </Svg>
);

/** A shop with a payment card before its door. */
export const cardGuest = scene(
  <>
    <Rect x={62} y={74} width={116} height={90} rx={4} fill="#FFFFFF" />
    <Rect x={74} y={98} width={44} height={38} rx={4} fill="#A8C8FF" />
    <Rect x={130} y={98} width={36} height={66} rx={4} fill="#3447C2" />
    <Circle cx={138} cy={132} r={2.5} fill="#FFFFFF" />
    <Rect x={52} y={48} width={136} height={18} fill="#15181F" />
    {[0, 1, 2, 3].map(stripe => (
      <Path
        key={stripe}
        d={`M${52 + stripe * 34} 66h34v10a17 14 0 0 1-34 0Z`}
        fill={stripe % 2 ? '#FFFFFF' : '#E9A23B'}
        stroke="#15181F"
        strokeWidth={2}
      />
    ))}
    <Rect x={24} y={118} width={76} height={48} rx={8} fill="#15181F" />
    <Rect x={34} y={130} width={14} height={11} rx={3} fill="#E9A23B" />
    <Rect x={34} y={150} width={38} height={5} rx={2.5} fill="#FFFFFF" />
  </>,
);

/** A present among stars. */
export const loyaltyGuest = scene(
  <>
    <Rect x={72} y={92} width={96} height={72} rx={6} fill="#3447C2" />
    <Rect x={64} y={72} width={112} height={26} rx={6} fill="#15181F" />
    <Rect x={110} y={72} width={20} height={92} fill="#E9A23B" />
    <Path
      d="M120 72c-8-26-40-32-40-14 0 12 22 14 40 14Zm0 0c8-26 40-32 40-14 0 12-22 14-40 14Z"
      fill="#FFD7C2"
      stroke="#15181F"
      strokeWidth={4}
      strokeLinejoin="round"
    />
    {['44 52', '190 44', '202 112', '34 122'].map(place => (
      <Path
        key={place}
        d={`M${place}m0-12 3.5 8.5 8.5 3.5-8.5 3.5-3.5 8.5-3.5-8.5-8.5-3.5 8.5-3.5Z`}
        fill="#E9A23B"
      />
    ))}
  </>,
);

/** A phone that shows the consumer's own page, and a full bag. */
export const myLumoraGuest = scene(
  <>
    <Rect x={62} y={18} width={78} height={146} rx={14} fill="#15181F" />
    <Rect x={68} y={24} width={66} height={134} rx={9} fill="#FFFFFF" />
    <Circle cx={101} cy={54} r={15} fill="#A8C8FF" />
    <Circle cx={101} cy={50} r={5.5} fill="#3447C2" />
    <Path d="M91 64a10 8 0 0 1 20 0Z" fill="#3447C2" />
    {[82, 100, 118].map(y => (
      <Rect key={y} x={78} y={y} width={46} height={11} rx={5.5} fill="#E6EEFF" />
    ))}
    <Path d="M126 104h62l6 60h-74Z" fill="#E9A23B" />
    <Path
      d="M142 114v-14a15 15 0 0 1 30 0v14"
      stroke="#15181F"
      strokeWidth={4}
      strokeLinecap="round"
    />
  </>,
);
