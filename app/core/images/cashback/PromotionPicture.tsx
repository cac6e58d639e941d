import { Path, Svg } from 'react-native-svg';

import { palette } from '#/core/styles/palette';

/** A coupon that was bought with earnings. */
export const PromotionPicture = ({ size = 40 }: { size?: number }) => (
  <Svg aria-hidden height={size} viewBox="0 0 40 40" width={size}>
    <Path
      d="M7 10h26a3 3 0 0 1 3 3v3.5a3.5 3.5 0 0 0 0 7v3.5a3 3 0 0 1-3 3h-26a3 3 0 0 1-3-3v-3.5a3.5 3.5 0 0 0 0-7v-3.5a3 3 0 0 1 3-3Z"
      fill="#FFB600"
      transform="rotate(-10 20 20)"
    />
    <Path
      d="M20 13v14M24 16.7c-.7-1.4-2.2-2-4-2-2.4 0-4.2 1-4.2 2.7 0 1.8 1.8 2.2 4.2 2.6s4.3 1 4.3 2.7-1.9 2.7-4.3 2.7c-2 0-3.6-.7-4.3-2.2"
      fill="none"
      stroke={palette.black}
      strokeLinecap="round"
      strokeWidth={2.2}
      transform="rotate(-10 20 20)"
    />
  </Svg>
);
