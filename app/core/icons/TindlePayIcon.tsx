/*
 * Draws a payment logo on a violet tile and exports its colour and flame for use elsewhere.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Path, Rect, Svg } from 'react-native-svg';

export const TINDLE_VIOLET = '#6B3FD4';

/** Centred in a box of 40 by 24. */
export const TINDLE_FLAME =
  'M22.05 6.87q-.51-.93-.66-1.81a.8 .8 0 0 0-1.59 .2q.2 2.72-.97 4.7-.34-.56-.8-1.15a.8 .8 0 0 0-1.35 .15q-.19 .4-.69 1.19-.67 1.04-.93 1.67-.46 1.09-.46 2.28a.8 .8 0 0 0 .02 .16q.4 1.91 1.91 3.15 1.52 1.23 3.47 1.23 1.95 0 3.47-1.23 1.51-1.24 1.91-3.15a.8 .8 0 0 0 .02-.16q0-1.62-.73-3.14-.41-.87-1.49-2.37-.8-1.13-1.13-1.72ZM22 16.5a2 2 0 0 1-4 0c0-1.4 1.3-2 2-3.3 .7 1.3 2 1.9 2 3.3Z';

/** The logo of Tindle Pay: a white flame on violet. */
export function TindlePayIcon({ style }: { style?: StyleProp<ViewStyle> }) {
  // The box is square but the view box is 40 by 25, so the drawing fills the width of 41 and is
  // centred with empty space above and below. The flame's inner drop stays violet through even-odd
  // filling.
  return (
    <View style={[{ aspectRatio: 1, width: 41 }, style]}>
      <Svg width="100%" height="100%" viewBox="0 0 40 25" fill="none">
        <Rect width={40} height={24} rx={2} fill={TINDLE_VIOLET} />
        <Path d={TINDLE_FLAME} fill="white" fillRule="evenodd" />
      </Svg>
    </View>
  );
}
