import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Path, Svg } from 'react-native-svg';

import { palette } from '#/core/styles/palette';

export const Heart = ({ size, style }: { size: number; style?: StyleProp<ViewStyle> }) => (
  <View style={style}>
    <Svg width={size} height={size} viewBox="0 0 24 24">
      <Path
        d="M12 21C5 15 2 11.6 2 8a5.3 5.3 0 0 1 10-2.5A5.3 5.3 0 0 1 22 8c0 3.6-3 7-10 13z"
        fill={palette.accessory5}
      />
    </Svg>
  </View>
);
