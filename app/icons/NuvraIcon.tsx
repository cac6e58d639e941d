/*
 * Draws a black rounded tile with a wordmark filled by a horizontal gradient. The id from useId
 * ties the gradient in Defs to the fill of the path, so both places have to use the same value.
 * The fade runs from green at the right to white at the left.
 */
import { createElement, useId } from 'react';
import { Defs, LinearGradient, Path, Rect, Stop, Svg } from 'react-native-svg';

/** The loyalty program's wordmark on its tile. */
export function NuvraIcon({ size = 40 }: { size?: number }) {
  // In the browser all drawings share one space of ids.
  const fade = useId();
  // The gradient is placed in units of the viewBox, so it scales with the drawing: at size 80 its
  // start at x 35 lands at 70. The even-odd rule keeps the inside of the last letter open.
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
      <Path
        d="M23.94 19.81v-2.43a1 1 0 0 1 1.8-.6q1.15-.64 2.51-.29a1 1 0 0 1-.5 1.94q-.7-.18-1.25 .24-.56 .43-.56 1.14v2.89a1 1 0 0 1-2 0ZM5.34 16.74q.68-.36 1.51-.36 1.36 0 2.32 .96 .96 .96 .96 2.32v3.04a1 1 0 0 1-2 0v-3.04q0-.53-.37-.91-.38-.37-.91-.37-.53 0-.91 .37-.37 .38-.37 .91v3.04a1 1 0 0 1-2 0v-5.32a1 1 0 0 1 1.77-.64ZM12.26 20.42v-3.04a1 1 0 0 0-2 0v3.04q0 1.36 .96 2.32 .96 .96 2.32 .96 .83 0 1.51-.36a1 1 0 0 0 1.77-.64v-5.32a1 1 0 0 0-2 0v3.04q0 .53-.37 .91-.38 .37-.91 .37-.53 0-.91-.37-.37-.38-.37-.91ZM20.38 20.29l-1.52-3.33a1 1 0 0 0-1.82 .84l2.43 5.32a1 1 0 0 0 1.82 0l2.43-5.32a1 1 0 0 0-1.82-.84ZM36.43 20.04v2.66a1 1 0 0 1-1.85 .53q-.81 .47-1.81 .47-1.52 0-2.59-1.07-1.07-1.07-1.07-2.59 0-1.52 1.07-2.59 1.07-1.07 2.59-1.07 1 0 1.81 .47a1 1 0 0 1 1.85 .53ZM34.43 20.04q0 .69-.49 1.17-.48 .49-1.17 .49-.69 0-1.17-.49-.49-.48-.49-1.17 0-.69 .49-1.17 .48-.49 1.17-.49 .69 0 1.17 .49 .49 .48 .49 1.17Z"
        fill={`url(#${fade})`}
        fillRule="evenodd"
      />
    </Svg>
  );
}
