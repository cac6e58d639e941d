import { View, type ViewStyle } from 'react-native';

import { GiftboxIcon } from '#/core/icons/GiftboxIcon';
import { s } from '#/core/styles/tachyons';

const square: ViewStyle = { width: 56, height: 56 };

export const GiftTile = () => (
  <View style={[s.aic, s.jcc, s.bg_primary, s.br4, square]}>
    <GiftboxIcon size={28} />
  </View>
);
