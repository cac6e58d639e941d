/*
 * Draws a pencil over a sheet with an open corner, as one filled path.
 */
import { Path, Svg } from 'react-native-svg';

import { palette } from '../sharedComponents/styles/palette';

type Props = { size?: number; color?: string };

/**
 * The path is drawn on a grid of 16 units, not 24, so the default size enlarges it one and a half
 * times. A new path must keep to that grid.
 */
export function WriteIcon({ size = 24, color = palette.black }: Props) {
  return (
    <Svg width={size} height={size} viewBox="0 0 16 16" fill="none">
      <Path
        d="M11.99 1.79l.8-.8a.3 .3 0 0 1 .42 0l1.8 1.8a.3 .3 0 0 1 0 .42l-.8 .8a.3 .3 0 0 1-.42 0l-1.8-1.8a.3 .3 0 0 1 0-.42ZM7.5 2.66h-5q-.84 0-.84 .84v10q0 .84 .84 .84h10q.83 0 .84-.84v-5a.66 .66 0 0 1 1.32 0v5q.01 2.16-2.16 2.16h-10q-.9 0-1.53-.63-.63-.63-.64-1.53v-10q.01-2.16 2.17-2.16h5a.66 .66 0 0 1 0 1.32ZM4.61 11.02l.7-2.5a.3 .3 0 0 1 .08-.13l5.2-5.2a.3 .3 0 0 1 .42 0l1.8 1.8a.3 .3 0 0 1 0 .42l-5.2 5.2a.3 .3 0 0 1-.13 .08l-2.5 .7a.3 .3 0 0 1-.37-.37Z"
        fill={color}
        fillRule="evenodd"
      />
    </Svg>
  );
}
