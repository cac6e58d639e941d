import { View } from 'react-native';

import { s } from '#/core/styles/tachyons';

/** A whole point high: the map would shimmer through between rows of broken heights. */
export const Separator = () => (
  <View style={[s.ph3, { height: 1 }]}>
    <View style={[s.bg_gray80, { height: 0.5 }]} />
  </View>
);
