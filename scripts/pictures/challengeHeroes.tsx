import type { ReactNode } from 'react';
import { Circle, Ellipse, G, Path, Rect, Svg } from 'react-native-svg';

interface Look {
  x: number;
  skin: string;
  hair: string;
  hasLongHair?: boolean;
  top: string;
  bag: string;
}

const INK = '#15181F';

const FRIENDS: Look[] = [
  { x: 84, skin: '#F2C9A5', hair: '#7A3E1D', hasLongHair: true, top: '#F4643B', bag: '#3447C2' },
  { x: 162, skin: '#8D5A3B', hair: '#1E1512', top: '#3447C2', bag: '#E9A23B' },
  { x: 240, skin: '#FFE0C7', hair: '#E9A23B', hasLongHair: true, top: '#2E6B4F', bag: '#F4643B' },
  { x: 318, skin: '#C98F62', hair: '#2A2320', top: '#E9A23B', bag: '#2E6B4F' },
];

/** One arm carries a bag, the other is in the air. */
const Friend = ({ x, skin, hair, hasLongHair, top, bag }: Look) => (
  <G transform={`translate(${x} 0)`}>
    {hasLongHair ? <Path d="M-19 128c0-34 38-34 38 0v26h-38z" fill={hair} /> : null}
    <Path d="M20 172L38 128" stroke={top} strokeWidth={13} strokeLinecap="round" />
    <Path d="M38 128L42 114" stroke={skin} strokeWidth={10} strokeLinecap="round" />
    <Path d="M-20 172L-32 206" stroke={top} strokeWidth={13} strokeLinecap="round" />
    <Circle cx={-32} cy={209} r={6} fill={skin} />
    <Rect x={-5} y={142} width={10} height={18} fill={skin} />
    <Path d="M-26 174a18 18 0 0 1 18-18h16a18 18 0 0 1 18 18v106h-52z" fill={top} />
    <Circle cx={0} cy={130} r={17} fill={skin} />
    <Path d="M-18 129c-2-28 38-28 36 0-4-8-10-11-18-11s-14 3-18 11z" fill={hair} />
    <Path d="M-5 136a6 6 0 0 0 10 0" stroke={INK} strokeWidth={1.8} strokeLinecap="round" />
    <Circle cx={-6} cy={129} r={1.6} fill={INK} />
    <Circle cx={6} cy={129} r={1.6} fill={INK} />
    <Path d="M-39 214v-6a7 7 0 0 1 14 0v6" stroke={INK} strokeWidth={2} />
    <Path d="M-47 213h30l3 34h-36z" fill={bag} />
    <Circle cx={-32} cy={229} r={5} fill="#FFFFFF" />
  </G>
);

const hero = (sky: string, scenery: ReactNode) => (
  <Svg width={400} height={280} viewBox="0 0 400 280" fill="none">
    <Rect width={400} height={280} fill={sky} />
    {scenery}
    {FRIENDS.map(look => (
      <Friend key={look.x} {...look} />
    ))}
  </Svg>
);

const Cloud = ({ x, y }: { x: number; y: number }) => (
  <Path d={`M${x} ${y}h56a11 11 0 0 0-3-22 19 19 0 0 0-36-5 14 14 0 0 0-17 27z`} fill="#FFFFFF" />
);

const HOUSES: [x: number, height: number, colour: string][] = [
  [0, 96, '#BCD3FB'],
  [56, 128, '#A8C8FF'],
  [112, 84, '#BCD3FB'],
  [176, 112, '#A8C8FF'],
  [232, 90, '#BCD3FB'],
  [288, 136, '#A8C8FF'],
  [344, 100, '#BCD3FB'],
];

/** Friends with their shopping, before a row of houses. */
export const gpcHero = hero(
  '#E6EEFF',
  <>
    <Cloud x={92} y={66} />
    <Cloud x={296} y={52} />
    {HOUSES.map(([x, height, colour]) => (
      <G key={x}>
        <Rect x={x} y={280 - height} width={56} height={height} fill={colour} />
        {[10, 33].map(left => (
          <Rect key={left} x={x + left} y={296 - height} width={13} height={17} fill="#FFFFFF" />
        ))}
      </G>
    ))}
  </>,
);

/** The same friends at the beach. */
export const gpcHeroAu = hero(
  '#FFE9D6',
  <>
    <Circle cx={346} cy={54} r={30} fill="#E9A23B" />
    <Cloud x={110} y={64} />
    <Path d="M0 176h400v104H0z" fill="#7FC4D8" />
    <Path
      d="M0 196q25-9 50 0t50 0 50 0 50 0 50 0 50 0 50 0 50 0"
      stroke="#FFFFFF"
      strokeWidth={3}
    />
    <Ellipse cx={200} cy={292} rx={270} ry={66} fill="#F7D9A8" />
  </>,
);
