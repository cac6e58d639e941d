/*
 * Shows a guest the card tab's picture, header and description, with the app's name filled in from
 * the settings; the texts are translated anew at each render.
 */
import { View } from 'react-native';

import { settings } from '../../config/settings';
import { t } from '../../i18n/I18n';
import picture from '../../images/guest/cardGuest.png';
import { GuestContent } from '../../onboarding/components/GuestContent';
import { s } from '../../styles/tachyons';

export const LumoraCardGuest = () => (
  <View style={[s.flx_i, s.bg_white, s.pb4]}>
    <GuestContent
      imageSource={picture}
      headerText={t('guest.card.header')}
      description={t('guest.card.description', { appName: settings.appName })}
    />
  </View>
);
