import type { ReactNode } from 'react';
import { Circle, Path, Rect, Svg } from 'react-native-svg';

import { TINDLE_FLAME, TINDLE_VIOLET } from '#/core/icons/TindlePayIcon';
import { palette } from '#/core/styles/palette';

function Card({ children }: { children: ReactNode }) {
  return (
    <Svg width={40} height={24} viewBox="0 0 40 24" fill="none">
      {children}
    </Svg>
  );
}

export const cash = (
  <Card>
    <Rect width={40} height={24} rx={3} fill="#2E7D4F" />
    <Rect x={2.5} y={2.5} width={35} height={19} rx={2} stroke="#BFE6CC" strokeWidth={1} />
    <Circle cx={20} cy={12} r={7} fill="#BFE6CC" />
    <Path
      d="M20.8 7.69v-.53a.8 .8 0 0 0-1.6 0v.51q-.81 .13-1.4 .55-1.02 .72-1.02 1.99 0 1.24 1.07 1.9 .59 .36 1.98 .67 1.12 .25 1.49 .48 .3 .18 .3 .53 0 1-1.62 1-1.24 0-1.58-1.01a.8 .8 0 0 0-1.52 .5q.37 1.11 1.29 1.65 .45 .28 1.01 .38v.53a.8 .8 0 0 0 1.6 0v-.51q.81-.13 1.4-.55 1.02-.72 1.02-1.99 0-1.24-1.07-1.9-.59-.36-1.98-.67-1.12-.25-1.49-.48-.3-.18-.3-.53 0-.44 .35-.69 .44-.31 1.27-.31 1.24 0 1.58 1.01a.8 .8 0 0 0 1.52-.5q-.37-1.11-1.29-1.65-.45-.28-1.01-.38Z"
      fill="#1D5736"
      fillRule="evenodd"
    />
  </Card>
);

/** Its mark stays whole where the picture is cropped to a square. */
export const bank = (
  <Card>
    <Rect
      x={0.5}
      y={0.5}
      width={39}
      height={23}
      rx={2.5}
      fill={palette.gray94}
      stroke={palette.gray80}
    />
    <Path
      d="M20.41 3.4l7 3.6a.9 .9 0 0 1-.41 1.7h-14a.9 .9 0 0 1-.41-1.7l7-3.6a.9 .9 0 0 1 .82 0ZM16.65 10.7v4a.95 .95 0 0 1-1.9 0v-4a.95 .95 0 0 1 1.9 0ZM20.95 10.7v4a.95 .95 0 0 1-1.9 0v-4a.95 .95 0 0 1 1.9 0ZM25.25 10.7v4a.95 .95 0 0 1-1.9 0v-4a.95 .95 0 0 1 1.9 0ZM12.8 17.4v1a.6 .6 0 0 0 .6 .6h13.2a.6 .6 0 0 0 .6-.6v-1a.6 .6 0 0 0-.6-.6h-13.2a.6 .6 0 0 0-.6 .6Z"
      fill={palette.black}
      fillRule="evenodd"
    />
  </Card>
);

export const tindleSquare = (
  <Svg width={40} height={40} viewBox="8 0 24 24" fill="none">
    <Rect x={8} width={24} height={24} rx={5.5} fill={TINDLE_VIOLET} />
    <Path d={TINDLE_FLAME} fill="white" fillRule="evenodd" />
  </Svg>
);
