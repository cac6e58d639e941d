import { View } from 'react-native';

import { settings } from '../../config/settings';
import { t } from '../../i18n/I18n';
import picture from '../../images/guest/myLumoraGuest.png';
import { GuestContent } from '../../onboarding/components/GuestContent';
import { s } from '../../styles/tachyons';

export const MyLumoraGuest = () => (
  <View style={[s.flx_i, s.bg_white, s.pb4]}>
    <GuestContent
      imageSource={picture}
      headerText={t('guest.myLumora.header')}
      description={t('guest.myLumora.description', { appName: settings.appName })}
    />
  </View>
);
