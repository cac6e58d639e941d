import { ScrollView, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { amplitudeClient } from '#/core/analytics/facade';
import { t } from '#/core/i18n/I18n';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { useGoBack } from '#/core/sharedComponents/containers/useGoBack';
import { LineSeparator } from '#/core/sharedComponents/rows/LineSeparator';
import { LMErrorText } from '#/core/sharedComponents/text/LMErrorText';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { LMTitleText } from '#/core/sharedComponents/text/LMTitleText';
import { useAppDispatch } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { useAnswerOnce } from '#/features/comingIn/launch/useAnswerOnce';
import { startOnboardingPrivacyRoutine } from '#/features/comingIn/onboarding/actions';
import { CookiesNotice } from '#/features/comingIn/onboarding/components/CookiesNotice';
import { SwitchRow } from '../components/SwitchRow';
import { LoadFailure } from './LoadFailure';
import { useAnalyticsConsent } from './useAnalyticsConsent';

interface Props {
  /** Opened from the prompt after a log-in, which its button ends. */
  showSavePreferences?: boolean;
}

export const PrivacySettingsScreen = ({ showSavePreferences = false }: Props) => {
  const dispatch = useAppDispatch();
  const goBack = useGoBack();
  const consent = useAnalyticsConsent();

  const finish = useAnswerOnce(() => {
    amplitudeClient.logEvent('Privacy screen - Save preference - Clicked');
    goBack();
    dispatch(startOnboardingPrivacyRoutine.success({}));
  });

  return (
    <SafeAreaView edges={['bottom']} style={[s.flx_i, s.bg_white]}>
      <ScrollView contentContainerStyle={[s.flx_g1, s.ph3, s.pb3]}>
        <View style={s.flx_g1}>
          <LMTitleText I18nId="consumer.privacy.header" />
          <LMText I18nId="consumer.privacy.info" style={[s.f5, s.mv3]} />
          <SwitchRow
            titleId="consumer.privacy.necessary.title"
            descriptionId="consumer.privacy.necessary.label"
            titleStyle={s.b}
            value
            disabled
          />
          <LineSeparator />
          <SwitchRow
            titleId="consumer.privacy.analytics.title"
            descriptionId="consumer.privacy.analytics.label"
            titleStyle={s.b}
            value={consent.isAllowed}
            disabled={!consent.canChange}
            onChange={consent.change}
          />
          {consent.hasLoadFailed ? <LoadFailure onRetry={consent.reload} /> : null}
          {consent.hasSaveFailed ? (
            <LMErrorText I18nId="consumer.preferences.notSaved" style={s.f6} />
          ) : null}
        </View>
        <CookiesNotice
          html={t('consumer.privacy.cookies', { cookiesLink: '#' })}
          eventName="Privacy screen - Cookies policy - Clicked"
          style={s.mt4}
          testID="cookiesLink"
        />
        {showSavePreferences ? (
          <LMButton
            semiRounded
            type="primary-dark"
            I18nId="consumer.privacy.savePreferences"
            onPress={finish}
            style={s.mt3}
          />
        ) : null}
      </ScrollView>
    </SafeAreaView>
  );
};
