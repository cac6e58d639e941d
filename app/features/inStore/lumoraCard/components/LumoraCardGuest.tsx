import { View } from 'react-native';

import { settings } from '#/core/config/settings';
import { t } from '#/core/i18n/I18n';
import picture from '#/core/images/guest/cardGuest.png';
import { s } from '#/core/styles/tachyons';
import { GuestContent } from '#/features/comingIn/onboarding/components/GuestContent';

export const LumoraCardGuest = () => (
  <View style={[s.flx_i, s.bg_white, s.pb4]}>
    <GuestContent
      imageSource={picture}
      headerText={t('guest.card.header')}
      description={t('guest.card.description', { appName: settings.appName })}
    />
  </View>
);
