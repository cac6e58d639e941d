/*
 * Fills the page with a centred, general error text and offers no retry.
 */
import { View } from 'react-native';

import { LMErrorText } from '../../../sharedComponents/text/LMErrorText';
import { s } from '../../../styles/tachyons';

export const MerchantError = () => (
  <View style={[s.flx_i, s.aic, s.jcc, s.pa4]}>
    <LMErrorText I18nId="errors.default3" style={s.tc} />
  </View>
);
