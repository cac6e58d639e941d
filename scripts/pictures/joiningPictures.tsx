import type { ReactNode } from 'react';
import { Circle, Ellipse, G, Path, Rect, Svg } from 'react-native-svg';

import { palette } from '#/core/styles/palette';
import type { Picture } from '../drawing/renderPictures';

const { black, white, primary, primaryDark, secondary, tertiary, accessory1, accessory2 } = palette;

const picture = (width: number, height: number, content: ReactNode): Picture => ({
  width,
  height,
  drawing: (
    <Svg width={width} height={height} viewBox={`0 0 ${width} ${height}`} fill="none">
      {content}
    </Svg>
  ),
});

const star = (place: string, size: number, colour: string = accessory2) => (
  <Path
    key={place}
    d="M0-12 3.5-3.5 12 0 3.5 3.5 0 12-3.5 3.5-12 0-3.5-3.5Z"
    fill={colour}
    transform={`translate(${place}) scale(${size})`}
  />
);

/** A coupon, 132 by 68, with a star on its stub. */
const coupon = (place: string, [paper, ink]: string[]) => (
  <G transform={place}>
    <Path
      d="M10 0h112a10 10 0 0 1 10 10v14a10 10 0 0 0 0 20v14a10 10 0 0 1-10 10H10A10 10 0 0 1 0 58V44a10 10 0 0 0 0-20V10A10 10 0 0 1 10 0Z"
      fill={paper}
    />
    <Path d="M88 8v52" stroke={ink} strokeWidth={2.5} strokeDasharray="5 5" />
    <Path d="M20 22h50M20 36h34M20 50h42" stroke={ink} strokeWidth={6} strokeLinecap="round" />
    {star('110 34', 1.1, ink)}
  </G>
);

/** Coupons that fly out of a bag. */
const optInHeader = picture(
  375,
  180,
  <>
    <Rect width={375} height={180} fill={primary} />
    <Circle cx={258} cy={96} r={104} fill={tertiary} />
    <Ellipse cx={258} cy={170} rx={78} ry={6} fill={primaryDark} />
    {coupon('translate(252 24) rotate(16)', [white, secondary])}
    {coupon('translate(152 52) rotate(-16)', [accessory1, black])}
    <Path d="M206 90h104l9 80H197Z" fill={secondary} />
    <Path
      d="M234 104V88a24 24 0 0 1 48 0v16"
      stroke={black}
      strokeWidth={5}
      strokeLinecap="round"
    />
    {star('258 134', 1.5)}
    {star('344 118', 0.8)}
    {star('140 128', 0.7)}
    {star('196 30', 0.8)}
  </>,
);

/** A bag at the till, for an offer that holds in any shop. The card covers its lower half. */
const sampleOffer = picture(
  174,
  208,
  <>
    <Rect width={174} height={208} fill={primary} />
    <Circle cx={87} cy={66} r={58} fill={tertiary} />
    <Path d="M56 52h62l8 70H48Z" fill={secondary} />
    <Path d="M72 62V48a15 15 0 0 1 30 0v14" stroke={black} strokeWidth={4} strokeLinecap="round" />
    {star('87 84', 1.1)}
    {star('34 36', 0.7)}
    {star('142 42', 0.6)}
  </>,
);

export const joiningPictures: Record<string, Picture> = {
  'features/rewards/loyalty/assets/onboardingOptInHeader': optInHeader,
  'features/rewards/loyalty/assets/LumoraOfferImage': sampleOffer,
};
