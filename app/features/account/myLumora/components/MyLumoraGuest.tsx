import { View } from 'react-native';

import { settings } from '#/core/config/settings';
import { t } from '#/core/i18n/I18n';
import picture from '#/core/images/guest/myLumoraGuest.png';
import { s } from '#/core/styles/tachyons';
import { GuestContent } from '#/features/comingIn/onboarding/components/GuestContent';

export const MyLumoraGuest = () => (
  <View style={[s.flx_i, s.bg_white, s.pb4]}>
    <GuestContent
      imageSource={picture}
      headerText={t('guest.myLumora.header')}
      description={t('guest.myLumora.description', { appName: settings.appName })}
    />
  </View>
);
