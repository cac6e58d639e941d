import { useId } from 'react';
import { Defs, LinearGradient, Path, Rect, Stop, Svg } from 'react-native-svg';

/** The loyalty program's wordmark on its tile. */
export function NuvraIcon({ size = 40 }: { size?: number }) {
  // In the browser all drawings share one space of ids.
  const fade = useId();
  return (
    <Svg width={size} height={size} viewBox="0 0 40 40" fill="none">
      <Defs>
        <LinearGradient id={fade} x1={35} y1={20} x2={-2} y2={20} gradientUnits="userSpaceOnUse">
          <Stop stopColor="#4EF8C1" />
          <Stop offset={1} stopColor="white" />
        </LinearGradient>
      </Defs>
      <Rect width={40} height={40} rx={8} fill="black" />
      <Path
        d="M23.94 19.81v-2.43a1 1 0 0 1 1.8-.6q1.15-.64 2.51-.29a1 1 0 0 1-.5 1.94q-.7-.18-1.25 .24-.56 .43-.56 1.14v2.89a1 1 0 0 1-2 0ZM5.34 16.74q.68-.36 1.51-.36 3.28 0 3.28 3.28v3.04a1 1 0 0 1-2 0v-3.04q0-1.28-1.28-1.28-.53 0-.91 .37-.37 .38-.37 .91v3.04a1 1 0 0 1-2 0v-5.32a1 1 0 0 1 1.77-.64ZM12.26 20.42v-3.04a1 1 0 0 0-2 0v3.04q0 3.28 3.28 3.28 .93 0 1.6-.27a1 1 0 0 0 1.68-.73v-5.32a1 1 0 0 0-2 0v3.04q0 1.28-1.28 1.28-1.28 0-1.28-1.28ZM20.38 20.29l-1.52-3.33a1 1 0 0 0-1.82 .84l2.43 5.32a1 1 0 0 0 1.82 0l2.43-5.32a1 1 0 0 0-1.82-.84ZM36.43 20.04v2.66a1 1 0 0 1-1.85 .53q-.81 .47-1.81 .47-3.66 0-3.66-3.66 0-3.66 3.66-3.66 1 0 1.81 .47a1 1 0 0 1 1.85 .53ZM34.43 20.04q0 1.66-1.66 1.66-1.66 0-1.66-1.66 0-.69 .49-1.17 .48-.49 1.17-.49 1.66 0 1.66 1.66Z"
        fill={`url(#${fade})`}
        fillRule="evenodd"
      />
    </Svg>
  );
}
