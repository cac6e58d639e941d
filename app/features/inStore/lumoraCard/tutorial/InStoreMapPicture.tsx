/*
 * Draws a fixed street map as one SVG that scales to its parent through the viewBox. Later shapes
 * cover earlier ones, so the streets come first, then the consumer's dot and last the store pins.
 */
import Svg, { Circle, G, Path, Rect } from 'react-native-svg';

import { palette } from '#/core/styles/palette';

/**
 * Each entry is the pin's tip in viewBox units, then its colour. The pin rises 56 above the tip
 * and is 44 wide, so the tip at 66, 92 covers x 44 to 88 and y 36 to 92. Each x must differ, as it
 * is also the React key.
 */
const STORES = [
  [66, 92, palette.accessory1],
  [236, 74, palette.accessory2],
  [262, 196, palette.primary],
  [104, 212, palette.primary],
] as const;

/** A few streets, with the stores around the consumer. */
export const InStoreMapPicture = () => (
  <Svg height="100%" viewBox="0 0 320 260" width="100%">
    <Rect fill={palette.gray94} height={260} rx={22} width={320} />
    <Path d="M122 0h82l-7 92-82 8zM0 172l48-4 6 64-54 4z" fill={palette.accessory3} />
    <Path
      d="M0 116l320-32M0 168l320-28M118 0l-8 104 42 156M208 0l-12 150 18 110M52 164l8 96"
      fill="none"
      stroke={palette.white}
      strokeWidth={12}
    />
    <Circle cx={160} cy={154} fill={palette.primary} opacity={0.6} r={28} />
    <Circle cx={160} cy={154} fill={palette.black} r={9} stroke={palette.white} strokeWidth={3} />
    <G stroke={palette.black} strokeLinecap="round" strokeLinejoin="round" strokeWidth={2}>
      {STORES.map(([x, y, color]) => (
        <G key={x} transform={`translate(${x} ${y})`}>
          <Path d="M0 0c-14-14-22-22-22-34a22 22 0 0 1 44 0C22-22 14-14 0 0z" fill={color} />
          <Path d="M-8-38h16l2 15h-20z" fill={palette.white} />
          <Path d="M-4-35v-6a4 4 0 0 1 8 0v6" fill="none" />
        </G>
      ))}
    </G>
  </Svg>
);
