import { Circle, Ellipse, G, Path, Rect, Svg } from 'react-native-svg';

import { NUVRA_WORDMARK } from '#/core/icons/nuvraWordmark';
import { palette } from '#/core/styles/palette';
import type { Picture } from '../drawing/renderPictures';

const { black, white, primary, secondary, accessory1, accessory2 } = palette;

const wordmark = (x: number, y: number, scale: number, colour: string) => (
  <Path
    d={NUVRA_WORDMARK}
    fill={colour}
    fillRule="evenodd"
    transform={`translate(${x} ${y}) scale(${scale}) translate(-3.5 -16.3)`}
  />
);

const logo = (
  <Svg width={99} height={23} viewBox="0 0 99 23" fill="none">
    {wordmark(0, 0, 3, black)}
  </Svg>
);

const star = (place: string, size: number) => (
  <Path
    key={place}
    d="M0-12 3.5-3.5 12 0 3.5 3.5 0 12-3.5 3.5-12 0-3.5-3.5Z"
    fill={accessory2}
    transform={`translate(${place}) scale(${size})`}
  />
);

const present = (
  <G transform="translate(208 58) rotate(-6 56 50)">
    <Rect x={8} y={34} width={96} height={72} rx={6} fill={secondary} />
    <Rect x={0} y={14} width={112} height={26} rx={6} fill={white} />
    <Rect x={46} y={14} width={20} height={92} fill={accessory2} />
    <Path
      d="M56 14c-8-26-40-32-40-14 0 12 22 14 40 14Zm0 0c8-26 40-32 40-14 0 12-22 14-40 14Z"
      fill={accessory1}
      stroke={black}
      strokeWidth={4}
      strokeLinejoin="round"
    />
  </G>
);

/** What the program gives, under its name. The sheet covers the lowest fifth. */
const rewardsHero = (
  <Svg width={375} height={196} viewBox="0 0 375 196" fill="none">
    <Rect width={375} height={196} fill={black} />
    <Circle cx={266} cy={118} r={112} fill={palette.gray20} />
    <Circle cx={266} cy={118} r={76} fill={primary} />
    <Ellipse cx={266} cy={168} rx={70} ry={7} fill={palette.primaryDark} />
    {present}
    {star('182 62', 1)}
    {star('348 104', 0.8)}
    {star('168 138', 0.6)}
    {wordmark(20, 30, 3.4, white)}
  </Svg>
);

export const loyaltyPictures: Record<string, Picture> = {
  'features/rewards/loyalty/assets/nuvraLogo': { width: 99, height: 23, drawing: logo },
  'features/rewards/loyalty/assets/nuvraRewardsHero': {
    width: 375,
    height: 196,
    drawing: rewardsHero,
  },
};
