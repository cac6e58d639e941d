/*
 * Draws the shared money and time shape in black at 24 by 24; `style` reaches only the square box
 * around it.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Path, Svg } from 'react-native-svg';

import { MONEY_TIME_SHAPE } from './moneyTimeShape';

export function MoneyTimeIcon({ style }: { style?: StyleProp<ViewStyle> }) {
  return (
    <View style={[{ aspectRatio: 1 }, style]}>
      <Svg width={24} height={24} viewBox="0 0 24 24" fill="none">
        <Path d={MONEY_TIME_SHAPE} fill="#000" fillRule="evenodd" />
      </Svg>
    </View>
  );
}
