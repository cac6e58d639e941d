import { Path, Svg } from 'react-native-svg';

import { palette } from '#/core/styles/palette';

export const EnvelopeIcon = ({ size }: { size: number }) => (
  <Svg width={size} height={size} viewBox="0 0 24 24">
    <Path
      d="M3 6.5A1.5 1.5 0 0 1 4.5 5h15A1.5 1.5 0 0 1 21 6.5v11a1.5 1.5 0 0 1-1.5 1.5h-15A1.5 1.5 0 0 1 3 17.5zM3.5 7l8.5 6.5L20.5 7"
      fill="none"
      stroke={palette.black}
      strokeWidth={1.8}
      strokeLinejoin="round"
    />
  </Svg>
);
