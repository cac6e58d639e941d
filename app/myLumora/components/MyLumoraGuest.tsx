import { View } from 'react-native';

import { t } from '../../i18n/I18n';
import picture from '../../images/guest/myLumoraGuest.png';
import { GuestContent } from '../../onboarding/components/GuestContent';
import { s } from '../../sharedComponents/styles/tachyons';
import { settings } from '../../shell/settings';

export const MyLumoraGuest = () => (
  <View style={[s.flx_i, s.bg_white, s.pb4]}>
    <GuestContent
      imageSource={picture}
      headerText={t('guest.myLumora.header')}
      description={t('guest.myLumora.description', { appName: settings.appName })}
    />
  </View>
);
