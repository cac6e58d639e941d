/*
 * Draws a solid black chevron, fixed at 8 by 12, in a square box.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Path, Svg } from 'react-native-svg';

type Props = { size?: number; style?: StyleProp<ViewStyle> };

export function RoundedRightArrowIconV2({ size = 32, style }: Props) {
  // The margins push the box down and past its right edge; `style` follows and can override them.
  return (
    <View style={[{ aspectRatio: 1, width: size, marginTop: 20, marginRight: -15 }, style]}>
      <Svg width={8} height={12} fill="none">
        <Path
          d="M7.26 4.98l-4.8-4.5a1.4 1.4 0 0 0-1.92 2.04l3.71 3.48-3.71 3.48a1.4 1.4 0 0 0 1.92 2.04l4.8-4.5a1.4 1.4 0 0 0 0-2.04Z"
          fill="#000"
          fillRule="evenodd"
        />
      </Svg>
    </View>
  );
}
