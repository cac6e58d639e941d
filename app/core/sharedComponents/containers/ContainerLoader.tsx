import { View } from 'react-native';

import { s } from '#/core/styles/tachyons';
import { LMActivityIndicator } from '../buttons/LMActivityIndicator';

/** Stands in for the body of a screen while it loads. */
export const ContainerLoader = () => (
  <View style={[s.flx_i, s.aic, s.jcc, s.pt5]}>
    <LMActivityIndicator />
  </View>
);
