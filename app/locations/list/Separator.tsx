/*
 * Draws a thin grey line between list rows, inset at both sides.
 */
import { View } from 'react-native';

import { s } from '../../styles/tachyons';

export const Separator = () => (
  <View style={s.ph3}>
    <View style={[s.bg_gray80, { height: 0.5 }]} />
  </View>
);
