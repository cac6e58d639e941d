import { Circle, Ellipse, G, Path, Rect, Svg } from 'react-native-svg';

import { CashNotes } from '#/core/icons/CashNotes';
import { palette } from '#/core/styles/palette';

const STAR = 'M0-12 3.5-3.5 12 0 3.5 3.5 0 12-3.5 3.5-12 0-3.5-3.5Z';
const STARS = ['38 92', '96 44', '300 58', '344 122', '262 28'];

const notes = (place: string) => (
  <G transform={place}>
    <CashNotes strokeWidth={0.6} />
  </G>
);

/** What there is to win. The lowest sixth lies under the page. */
export const QuestHero = () => (
  <Svg
    aria-hidden
    height={250}
    preserveAspectRatio="xMidYMid slice"
    fill="none"
    viewBox="0 0 375 250"
    width="100%"
  >
    <Rect width={375} height={250} fill={palette.primary} />
    <Circle cx={188} cy={138} r={150} fill={palette.tertiary} />
    <Circle cx={188} cy={138} r={104} fill={palette.white} />
    <Ellipse cx={188} cy={196} rx={112} ry={12} fill={palette.black} opacity={0.12} />
    {notes('translate(74 112) rotate(-8 66 47) scale(.9)')}
    {notes('translate(186 108) rotate(10 66 47) scale(.9)')}
    {notes('translate(116 66) scale(1.12)')}
    <Path
      d="M58 150c18-26 34 22 54-4M276 84c16-24 30 20 50-6"
      stroke={palette.black}
      strokeWidth={3}
      strokeLinecap="round"
      fill="none"
    />
    {STARS.map(place => (
      <Path key={place} d={STAR} fill={palette.accessory2} transform={`translate(${place})`} />
    ))}
  </Svg>
);
