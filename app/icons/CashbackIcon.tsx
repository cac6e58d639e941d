/*
 * Draws the cashback icon as one black vector path on a square tile in the primary colour. IconBox
 * receives the size and the 56-unit grid in which the path's coordinates are written, so changing
 * the grid without redrawing the path would put the two out of step.
 */
import { Path } from 'react-native-svg';

import { palette } from '../sharedComponents/styles/palette';
import { IconBox, type IconProps } from './Glyph';

/** A coin on its way back, on a tile whose corners the caller's style rounds. */
export function CashbackIcon({ size = 56, style, testID }: IconProps) {
  // The caller's style comes last in the array, so under React Native's rule it overrides the
  // background colour. Hiding overflow makes corners rounded by that style clip the content.
  return (
    <IconBox
      size={size}
      grid={56}
      style={[{ backgroundColor: palette.primary, overflow: 'hidden' }, style]}
      testID={testID}
    >
      <Path
        d="M14.14 21.53q2.03-4.37 6.21-6.78a1.7 1.7 0 0 0-1.7-2.94q-5.1 2.95-7.6 8.29-2.49 5.34-1.46 11.14 1.02 5.81 5.19 9.98 4.17 4.17 9.97 5.19 5.81 1.03 11.15-1.46 5.34-2.5 8.29-7.6 2.95-5.11 2.44-10.98-.34-3.83-2.06-7.08l3.14 .44a1.7 1.7 0 0 0 .48-3.36l-6.93-.98a1.7 1.7 0 0 0-.18-.02 1.7 1.7 0 0 0-1.76 1.64l-.24 7a1.7 1.7 0 0 0 3.4 .12l.03-1.02q.57 1.7 .73 3.56 .42 4.8-1.99 8.98-2.41 4.18-6.78 6.21-4.38 2.04-9.12 1.21-4.76-.84-8.17-4.25-3.41-3.41-4.25-8.16-.83-4.75 1.21-9.13ZM29.5 19.63v.79q2.97 .58 3.97 3.6a1.5 1.5 0 0 1-2.84 .94q-.56-1.67-2.63-1.67-1.4 0-2.14 .52-.54 .38-.54 1.09 0 .97 3.01 1.64 5.35 1.19 5.36 4.56 0 3.96-4.19 4.52v.75a1.5 1.5 0 0 1-3 0v-.79q-2.97-.58-3.97-3.6a1.5 1.5 0 0 1 2.84-.94q.56 1.67 2.63 1.67 2.69 0 2.69-1.61 0-.97-3.02-1.64-5.35-1.19-5.35-4.56 0-2.26 1.81-3.54 1-.71 2.37-.95v-.78a1.5 1.5 0 0 1 3 0Z"
        fill={palette.black}
        fillRule="evenodd"
      />
    </IconBox>
  );
}
