import { Circle, Ellipse, G, Path, Rect, Svg } from 'react-native-svg';

import { palette } from '#/core/styles/palette';

const MINT = '#B2FCE4';
const GOLD = '#FFB600';
const ORANGE = '#F4643B';

/** A dollar sign for a coin of radius 20. */
const DOLLAR =
  'M0-11v22M6.5-5.2C5.4-7.4 3-8.4 0-8.4c-3.8 0-6.6 1.5-6.6 4.3C-6.6-1.3-3.8-.6 0 0s6.8 1.5 6.8 4.3S3.8 8.4 0 8.4c-3.2 0-5.7-1.1-6.8-3.4';

const Coin = ({ at: [x, y], scale = 1 }: { at: [number, number]; scale?: number }) => (
  <G transform={`translate(${x} ${y}) scale(${scale})`}>
    <Circle cx={2} cy={3} r={20} fill={palette.black} />
    <Circle r={20} fill={GOLD} />
    <Path d={DOLLAR} stroke={palette.black} strokeWidth={3.4} strokeLinecap="round" fill="none" />
  </G>
);

const AWNING = [0, 1, 2, 3, 4].map(stripe => ({ x: 58 + stripe * 32, isRed: stripe % 2 === 0 }));

/** A card that pays in a shop, and coins on their way back. */
export const OptInPicture = () => (
  <Svg
    aria-hidden
    height="100%"
    preserveAspectRatio="xMidYMax meet"
    viewBox="0 0 360 210"
    width="100%"
  >
    <Ellipse cx={180} cy={196} rx={160} ry={12} fill={palette.black} opacity={0.12} />
    <Rect x={66} y={76} width={144} height={118} fill={palette.white} />
    <Rect x={80} y={112} width={64} height={52} rx={4} fill={MINT} />
    <Path
      d="M92 150l16-24M110 152l18-28"
      stroke={palette.white}
      strokeWidth={5}
      strokeLinecap="round"
    />
    <Path d="M156 194v-78a4 4 0 0 1 4-4h32a4 4 0 0 1 4 4v78Z" fill={palette.black} />
    <Circle cx={164} cy={156} r={3} fill={GOLD} />
    {AWNING.map(({ x, isRed }) => (
      <Path key={x} d={`M${x} 52h32v32a16 16 0 0 1-32 0Z`} fill={isRed ? ORANGE : palette.white} />
    ))}
    <Rect x={58} y={40} width={160} height={16} rx={4} fill={palette.black} />
    <G transform="rotate(-14 262 150)">
      <Rect x={206} y={112} width={116} height={74} rx={10} fill={palette.black} />
      <Rect x={218} y={128} width={22} height={16} rx={4} fill={GOLD} />
      <Path d="M218 168h44" stroke={palette.white} strokeWidth={6} strokeLinecap="round" />
      <Path
        d="M292 126q6 8 0 18M301 121q9 13 0 28"
        stroke={MINT}
        strokeWidth={4}
        strokeLinecap="round"
        fill="none"
      />
    </G>
    <Coin at={[252, 74]} />
    <Coin at={[300, 48]} scale={0.8} />
    <Coin at={[318, 96]} scale={0.62} />
    <Path
      d="M30 84q1 9 3 11t11 3q-9 1-11 3t-3 11q-1-9-3-11t-11-3q9-1 11-3t3-11ZM262 22q.8 6 2 7.3t7.3 2q-6 .8-7.3 2t-2 7.3q-.8-6-2-7.3t-7.3-2q6-.8 7.3-2t2-7.3Z"
      fill={palette.white}
    />
  </Svg>
);
