import { View, type ViewStyle } from 'react-native';

import { s } from '#/core/styles/tachyons';

const handle: ViewStyle = {
  width: 48,
  height: 5,
  borderRadius: 100,
  backgroundColor: 'black',
  opacity: 0.3,
};
const edge: ViewStyle = { height: 20, borderTopLeftRadius: 24, borderTopRightRadius: 24 };

/** Makes the section below look like a sheet that lies over the one above. */
export const RadiusSeparator = ({ height }: { height: number }) => (
  <View style={[s.aic, s.bg_transparent, { marginTop: -height }]}>
    <View style={handle} />
    <View style={[s.mt2, s.w_100, s.bg_white, edge]} />
  </View>
);
