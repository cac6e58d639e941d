import { createElement, useId } from 'react';
import { Defs, LinearGradient, Path, Rect, Stop, Svg } from 'react-native-svg';

import { NUVRA_WORDMARK } from './nuvraWordmark';

/** The loyalty program's wordmark on its tile. */
export function NuvraIcon({ size = 40 }: { size?: number }) {
  // In the browser all drawings share one space of ids.
  const fade = useId();
  return (
    <Svg width={size} height={size} viewBox="0 0 40 40" fill="none">
      {/* As an element: the library's browser types give Defs no children. */}
      {createElement(
        Defs,
        null,
        <LinearGradient id={fade} x1={35} y1={20} x2={-2} y2={20} gradientUnits="userSpaceOnUse">
          <Stop stopColor="#4EF8C1" />
          <Stop offset={1} stopColor="white" />
        </LinearGradient>,
      )}
      <Rect width={40} height={40} rx={8} fill="black" />
      <Path d={NUVRA_WORDMARK} fill={`url(#${fade})`} fillRule="evenodd" />
    </Svg>
  );
}
