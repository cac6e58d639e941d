import { View } from 'react-native';

import { t } from '../../i18n/I18n';
import picture from '../../images/guest/loyaltyGuest.png';
import { GuestContent } from '../../onboarding/components/GuestContent';
import { s } from '../../styles/tachyons';

export const LoyaltyGuest = () => (
  <View style={[s.flx_i, s.bg_white, s.pb4]}>
    <GuestContent
      imageSource={picture}
      headerText={t('guest.loyalty.header')}
      description={t('guest.loyalty.description')}
    />
  </View>
);
