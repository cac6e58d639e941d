import { Path, Rect, Svg } from 'react-native-svg';

import { palette } from '#/core/styles/palette';

export const PauseIcon = () => (
  <Svg width={40} height={40} viewBox="0 0 40 40" fill="none">
    <Rect width={40} height={40} rx={8} fill={palette.accessory1} />
    <Path
      d="M8 20a12 12 0 1 0 24 0 12 12 0 1 0-24 0ZM17 15.5v9M23 15.5v9"
      stroke={palette.black}
      strokeWidth={2}
      strokeLinecap="round"
    />
  </Svg>
);
