import { ScrollView, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { settings } from '#/core/config/settings';
import { isShortPhone, isSmallPhone, isVerySmallPhone } from '#/core/helpers/screen';
import { t } from '#/core/i18n/I18n';
import { LMBlueLink } from '#/core/sharedComponents/buttons/LMBlueLink';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { LMAnimatedTextLabel } from '#/core/sharedComponents/text/LMAnimatedTextLabel';
import { LMHeader } from '#/core/sharedComponents/text/LMHeader';
import { s } from '#/core/styles/tachyons';
import logo from './images/logo.png';
import logoVarnel from './images/logoVarnel.png';
import { PhoneOutline } from './PhoneOutline';
import { usePushPrompt } from './usePushPrompt';

/** The label grows to one and a half times this. */
const labelText = [s.ph1, { fontSize: 10, lineHeight: 14, flexShrink: 1 }];

export const RegisterForPushNotificationsV2 = () => {
  const { allow, skip } = usePushPrompt();
  return (
    <SafeAreaView style={[s.flx_i, s.bg_white]}>
      <ScrollView
        alwaysBounceVertical={false}
        contentContainerStyle={[s.flx_g1, s.ph3, isShortPhone ? s.pt3 : s.pt5]}
        style={s.flx_i}
      >
        <LMHeader subheader={t('register.pushNotifications.subHeader')}>
          {t('register.pushNotifications.header')}
        </LMHeader>
        <View style={[s.flx_i, s.aic, s.mt4, s.mb3, { minHeight: 150 }]}>
          <View style={s.absolute_fill}>
            <PhoneOutline />
          </View>
          <LMAnimatedTextLabel
            imageSource={settings.appName === 'Varnel' ? logoVarnel : logo}
            textLabel={t('register.pushNotifications.offer')}
            textStyle={labelText}
          />
        </View>
        <LMButton
          type="primary-dark"
          semiRounded
          I18nId="register.pushNotifications.enableNotifications"
          onPress={allow}
        />
        <LMBlueLink
          I18nId="register.pushNotifications.skip"
          testID="skipPushPrompt"
          onPress={skip}
          style={[s.tc, s.pv3, (isSmallPhone || isVerySmallPhone) && s.mb3]}
        />
      </ScrollView>
    </SafeAreaView>
  );
};
