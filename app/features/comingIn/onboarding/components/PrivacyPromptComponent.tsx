import { View } from 'react-native';

import { amplitudeClient } from '#/core/analytics/facade';
import { settings } from '#/core/config/settings';
import { isShortPhone } from '#/core/helpers/screen';
import { t } from '#/core/i18n/I18n';
import { CheckIcon } from '#/core/icons/CheckIcon';
import { NavigationService } from '#/core/navigation/NavigationService';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppDispatch } from '#/core/state/hooks';
import { palette } from '#/core/styles/palette';
import { s } from '#/core/styles/tachyons';
import { useAnswerOnce } from '#/features/comingIn/launch/useAnswerOnce';
import { startOnboardingPrivacyRoutine } from '../actions';
import { CookiesNotice } from './CookiesNotice';

const USES = ['detail1', 'detail2', 'detail3'];

const gap = isShortPhone ? s.mt3 : s.mt4;

/** Asks for the use of the device's data. */
export const PrivacyPromptComponent = () => {
  const dispatch = useAppDispatch();
  const onCustomiseButtonPressed = () => {
    amplitudeClient.logEvent('Privacy prompt screen - Customise button - Clicked');
    NavigationService.navigate('privacySettings', { showSavePreferences: true });
  };
  const onAcceptButtonPressed = useAnswerOnce(() => {
    amplitudeClient.logEvent('Privacy prompt screen - Allow all - Clicked');
    dispatch(startOnboardingPrivacyRoutine.success({}));
  });
  return (
    <>
      <View style={s.flx_g1}>
        <LMText accessibilityRole="header" I18nId="consumer.privacyPrompt.headerIntro" style={s.f2}>
          <LMText style={[s.f2, s.b]}>{settings.appName}</LMText>
          {t('consumer.privacyPrompt.headerTail')}
        </LMText>
        <LMText I18nId="consumer.privacyPrompt.info" style={[s.f5, s.mt3, s.mb2]} />
        {USES.map(use => (
          <View key={use} style={[s.flx_row, s.mt3]}>
            <CheckIcon size={20} color={palette.black} checkColor={palette.primary} />
            <LMText
              I18nId={`consumer.privacyPrompt.${use}`}
              style={[s.f5, s.copyGray, s.flx_i, s.ml3]}
            />
          </View>
        ))}
        <LMButton
          small
          semiRounded
          type="transparent-dark"
          I18nId="consumer.privacyPrompt.customise"
          onPress={onCustomiseButtonPressed}
          style={[s.asfs, gap]}
        />
      </View>
      <CookiesNotice
        html={t('consumer.privacyPrompt.cookies', { cookiesLink: '#' })}
        eventName="Privacy prompt screen - Cookies policy - Clicked"
        style={gap}
      />
      <LMButton
        semiRounded
        type="primary-dark"
        I18nId="consumer.privacyPrompt.allowAll"
        testID="allowAllButton"
        onPress={onAcceptButtonPressed}
        style={s.mt3}
      />
    </>
  );
};
