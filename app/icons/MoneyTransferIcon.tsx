/*
 * Draws two arrows circling a dollar sign as one filled path, in a square View that holds an Svg
 * of the same size. The colour and size fall back to black and 24.
 */
import { View } from 'react-native';
import { Path, Svg } from 'react-native-svg';

import { palette } from '../sharedComponents/styles/palette';
import type { ColorIconProps } from './Glyph';

/**
 * The component passes no testID on, so its type refuses one.
 */
type Props = Omit<ColorIconProps, 'testID'>;

export function MoneyTransferIcon({ size = 24, color = palette.black, style }: Props) {
  // The caller's style comes after the size and can override the box, while the Svg inside keeps
  // to size.
  return (
    <View style={[{ aspectRatio: 1, width: size, height: size }, style]}>
      <Svg width={size} height={size} viewBox="0 0 24 24" fill="none">
        <Path
          d="M12 .5q6.31 0 9.7 5.32 3.39 5.32 .73 11.04a1 1 0 0 1-.08 .14l1.04 .55a.4 .4 0 0 1-.04 .72l-6 2.4a.4 .4 0 0 1-.55-.41l.5-5.3a.4 .4 0 0 1 .59-.31l2.7 1.42a1 1 0 0 1 .02-.05q2.21-4.73-.59-9.12-2.8-4.4-8.02-4.4a1 1 0 0 1 0-2ZM12 23.5q-6.31 0-9.7-5.32-3.39-5.32-.73-11.04a1 1 0 0 1 .08-.14l-1.04-.55a.4 .4 0 0 1 .04-.72l6-2.4a.4 .4 0 0 1 .55 .41l-.5 5.3a.4 .4 0 0 1-.59 .31l-2.7-1.42a1 1 0 0 1-.02 .05q-2.21 4.73 .59 9.12 2.8 4.4 8.02 4.4a1 1 0 0 1 0 2ZM12.95 6.73v.5q1.87 .36 2.5 2.26a.95 .95 0 0 1-1.8 .6q-.35-1.05-1.65-1.05-.88 0-1.34 .33-.35 .24-.35 .68 0 .6 1.9 1.02 3.37 .75 3.38 2.88 0 2.5-2.64 2.85v.47a.95 .95 0 0 1-1.9 0v-.5q-1.87-.36-2.5-2.26a.95 .95 0 0 1 1.8-.6q.35 1.05 1.65 1.05 1.69 0 1.69-1.01 0-.6-1.9-1.02-3.38-.75-3.38-2.88 0-2.5 2.64-2.85v-.47a.95 .95 0 0 1 1.9 0Z"
          fill={color}
          fillRule="evenodd"
        />
      </Svg>
    </View>
  );
}
