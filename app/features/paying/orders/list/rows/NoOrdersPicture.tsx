import { Ellipse, Path, Svg } from 'react-native-svg';

import { palette } from '#/core/styles/palette';

const PEN = {
  stroke: palette.black,
  strokeWidth: 2.5,
  strokeLinecap: 'round',
  strokeLinejoin: 'round',
} as const;

/** Two shopping bags that wait to be filled. */
export const NoOrdersPicture = () => (
  <Svg aria-hidden width={150} height={120} viewBox="0 0 150 120" fill="none">
    <Ellipse cx={75} cy={108} rx={60} ry={7} fill={palette.gray94} />
    <Path {...PEN} fill={palette.accessory1} d="M84 58h38l4 44a4 4 0 0 1-4 4H84Z" />
    <Path {...PEN} d="M98 68V54a8 8 0 0 1 16 0v14" />
    <Path {...PEN} fill={palette.primary} d="M32 38h56l6 64a5 5 0 0 1-5 5H31a5 5 0 0 1-5-5Z" />
    <Path {...PEN} d="M47 50V30a13 13 0 0 1 26 0v20M48 78c6 9 18 9 24 0" />
    <Path
      fill={palette.secondary}
      d="M108 12q1.5 9.5 11 11-9.5 1.5-11 11-1.5-9.5-11-11 9.5-1.5 11-11ZM16 40q1 6 7 7-6 1-7 7-1-6-7-7 6-1 7-7Z"
    />
    <Path fill={palette.accessory2} d="M131 33q1 5 6 6-5 1-6 6-1-5-6-6 5-1 6-6Z" />
  </Svg>
);
