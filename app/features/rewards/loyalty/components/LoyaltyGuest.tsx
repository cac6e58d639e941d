import { View } from 'react-native';

import { t } from '#/core/i18n/I18n';
import picture from '#/core/images/guest/loyaltyGuest.png';
import { s } from '#/core/styles/tachyons';
import { GuestContent } from '#/features/comingIn/onboarding/components/GuestContent';

export const LoyaltyGuest = () => (
  <View style={[s.flx_i, s.bg_white, s.pb4]}>
    <GuestContent
      imageSource={picture}
      headerText={t('guest.loyalty.header')}
      description={t('guest.loyalty.description')}
    />
  </View>
);
