import { Circle, G, Path, Rect, Svg } from 'react-native-svg';

import { isShortPhone } from '#/core/helpers/screen';
import { palette } from '#/core/styles/palette';

const ROUND = { strokeLinecap: 'round', strokeLinejoin: 'round', fill: 'none' } as const;
const ROW_PICTURE = { width: 56, height: 56, viewBox: '0 0 56 56', 'aria-hidden': true };

/** A card with a portrait, 120 by 78. */
const Card = ({ fill, band }: { fill: string; band: string }) => (
  <G>
    <Rect width={120} height={78} rx={10} fill={fill} />
    <Path d="M0 18v-8A10 10 0 0 1 10 0h100a10 10 0 0 1 10 10v8z" fill={band} />
    <Rect x={11} y={28} width={36} height={40} rx={6} fill={palette.primary} />
    <Circle cx={29} cy={43} r={8} fill={palette.secondary} />
    <Path d="M15 68a14 14 0 0 1 28 0z" fill={palette.secondary} />
    <Path d="M59 34h48M59 48h34M59 62h42" stroke={palette.gray70} strokeWidth={5} {...ROUND} />
  </G>
);

/** An ID in the camera's frame. */
export const WaitingIllustration = () => {
  const size = isShortPhone ? 150 : 230;
  return (
    <Svg width={size} height={size} viewBox="0 0 220 220" aria-hidden>
      <Circle cx={110} cy={110} r={106} fill={palette.tertiary} />
      <G transform="translate(50 71)">
        <Card fill={palette.white} band={palette.secondary} />
      </G>
      <Path
        d="M36 78V68a12 12 0 0 1 12-12h10M162 56h10a12 12 0 0 1 12 12v10M184 142v10a12 12 0 0 1-12 12h-10M58 164H48a12 12 0 0 1-12-12v-10"
        stroke={palette.black}
        strokeWidth={4}
        {...ROUND}
      />
      <Path d="M186 14q2 14 16 16-14 2-16 16-2-14-16-16 14-2 16-16z" fill={palette.accessory2} />
      <Path d="M26 176q1 10 11 11-10 1-11 11-1-10-11-11 10-1 11-11z" fill={palette.primary} />
    </Svg>
  );
};

export const PassportImage = () => (
  <Svg {...ROW_PICTURE}>
    <Rect x={10} y={3} width={36} height={50} rx={5} fill={palette.secondary} />
    <G stroke={palette.accessory1} strokeWidth={1.6} {...ROUND}>
      <Circle cx={28} cy={23} r={10} />
      <Path d="M18 23h20M28 13c-6 6-6 14 0 20M28 13c6 6 6 14 0 20M19 41h18M23 46h10" />
    </G>
  </Svg>
);

export const LicenceImage = () => (
  <Svg {...ROW_PICTURE}>
    <G transform="translate(1 10.5) scale(0.45)">
      <Card fill={palette.accessory1} band={palette.accessory6} />
    </G>
  </Svg>
);

export const CaretImage = () => (
  <Svg width={16} height={16} viewBox="0 0 16 16" aria-hidden>
    <Path d="M5 2.5L12 8l-7 5.5z" fill={palette.darkGray} />
  </Svg>
);
