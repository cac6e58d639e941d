import { View } from 'react-native';

import { LMLoadingLogo } from '#/core/sharedComponents/logos/LMLoadingLogo';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';

/** The flow that shows it moves on by itself. */
export const CreditLoadingContainer = () => (
  <View style={[s.flx_i, s.aic, s.jcc, s.pa4, s.bg_white]}>
    <LMLoadingLogo loading />
    <LMText I18nId="register.preApprovedSpend.loading" style={[s.f5, s.b, s.tc, s.mt4]} />
  </View>
);
