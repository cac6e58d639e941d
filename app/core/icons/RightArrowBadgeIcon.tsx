/*
 * Draws a tiny chevron to the right inside a square box that the caller sizes.
 */
import { type ColorValue, type StyleProp, View, type ViewStyle } from 'react-native';
import { Path, Svg } from 'react-native-svg';

type Props = { color?: ColorValue; style?: StyleProp<ViewStyle> };

export function RightArrowBadgeIcon({ color = '#000', style }: Props) {
  // Without a view box the path is in layout units, so a larger `style` leaves the chevron at 4 by
  // 7.
  return (
    <View style={[{ aspectRatio: 1 }, style]}>
      <View style={{ width: 4, height: 7 }}>
        <Svg width={4} height={7} fill="none">
          <Path
            d="M.7 1l2.5 2.5L.7 6"
            stroke={color}
            strokeWidth={1}
            strokeLinecap="round"
            strokeLinejoin="round"
          />
        </Svg>
      </View>
    </View>
  );
}
