/*
 * Draws a black badge with a percent sign cut out of it.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Path, Svg } from 'react-native-svg';

export function PromoWalletIcon({ style }: { style?: StyleProp<ViewStyle> }) {
  // `style` is applied to the outer box only, and the drawing keeps its 24 by 24. The sign's two
  // dots and slash are contours of the same path, left open by even-odd filling.
  return (
    <View style={[{ aspectRatio: 1 }, style]}>
      <Svg width={24} height={24} viewBox="0 0 24 24" fill="none">
        <Path
          d="M.69 11.29l2.81-2.81v-3.98a1 1 0 0 1 1-1h3.98l2.81-2.81a1 1 0 0 1 1.42 0l2.81 2.81h3.98a1 1 0 0 1 1 1v3.98l2.81 2.81a1 1 0 0 1 0 1.42l-2.81 2.81v3.98a1 1 0 0 1-1 1h-3.98l-2.81 2.81a1 1 0 0 1-1.42 0l-2.81-2.81h-3.98a1 1 0 0 1-1-1v-3.98l-2.81-2.81a1 1 0 0 1 0-1.42ZM7.4 10.1a1.7 1.7 0 1 1 1.2 .5 1.7 1.7 0 0 1-1.2-.5ZM16.02 8.82l-6.6 7.6a.95 .95 0 0 1-1.44-1.24l6.6-7.6a.95 .95 0 0 1 1.44 1.24ZM13.7 15.1a1.7 1.7 0 1 0 1.7-1.7 1.7 1.7 0 0 0-1.7 1.7Z"
          fill="black"
          fillRule="evenodd"
        />
      </Svg>
    </View>
  );
}
