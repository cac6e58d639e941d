import { View } from 'react-native';

import { LMActivityIndicator } from '#/core/sharedComponents/buttons/LMActivityIndicator';
import { s } from '#/core/styles/tachyons';

/** Stands in front while a launch or a login without a form is decided. */
export const AppLoadContainer = () => (
  <View style={[s.flx_i, s.aic, s.jcc, s.bg_white]}>
    <LMActivityIndicator testID="appLoadingIndicator" />
  </View>
);
