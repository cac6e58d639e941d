import { ScrollView, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { amplitudeClient } from '#/core/analytics/facade';
import { t } from '#/core/i18n/I18n';
import { NavigationService } from '#/core/navigation/NavigationService';
import { LMBlueLink } from '#/core/sharedComponents/buttons/LMBlueLink';
import { LMHeader } from '#/core/sharedComponents/text/LMHeader';
import { useAppDispatch } from '#/core/state/hooks';
import { useRequestStatus } from '#/core/state/requestStatus/useRequestStatus';
import { s } from '#/core/styles/tachyons';
import { ENABLE_BIOMETRICS, enableBiometrics } from '#/features/comingIn/biometrics/actions';
import { getBiometricTypeBlurb } from '#/features/comingIn/biometrics/texts';
import { useBiometricsStatus } from '#/features/comingIn/biometrics/useBiometricsStatus';
import { postAuthNext } from '#/features/comingIn/launch/actions';
import { useAnswerOnce } from '#/features/comingIn/launch/useAnswerOnce';
import { OptionRow } from '../components/OptionRow';

interface Props {
  shouldPromptForTouchId?: boolean;
  shouldPromptForPinLogin?: boolean;
}

const getExplanation = ({ shouldPromptForTouchId, shouldPromptForPinLogin }: Props) => {
  if (!shouldPromptForPinLogin) return 'subHeaderBiometricsOnly';
  return shouldPromptForTouchId ? 'subHeader' : 'subHeaderPinOnly';
};

/** Offers the faster logins that this device has, after a login with the password. */
export const QuickLoginOptionsContainer = (props: Props) => {
  const { shouldPromptForTouchId, shouldPromptForPinLogin } = props;
  const dispatch = useAppDispatch();
  const { supportedBiometryType } = useBiometricsStatus();
  const isEnabling = Boolean(useRequestStatus(ENABLE_BIOMETRICS.baseType)?.isLoading);
  const authenticationMethod = getBiometricTypeBlurb(supportedBiometryType);

  const enable = () => {
    amplitudeClient.logEvent('Biometrics - Prompt - Clicked');
    dispatch(enableBiometrics.request());
  };
  const skip = useAnswerOnce(() => dispatch(postAuthNext()));
  const setUpPin = () => {
    amplitudeClient.logEvent('Pin code - Prompt - Clicked');
    NavigationService.navigate('pinCodeRegistration');
  };
  return (
    <SafeAreaView style={[s.flx_i, s.bg_white]}>
      <ScrollView contentContainerStyle={[s.ph3, s.pt5, s.pb4]} alwaysBounceVertical={false}>
        <LMHeader
          subheader={t(`login.quickLoginOptions.${getExplanation(props)}`, {
            authenticationMethod,
          })}
        >
          {t('login.quickLoginOptions.header')}
        </LMHeader>
        <View style={[s.ba, s.b__strokeGray, s.br4, s.mv4]}>
          {shouldPromptForTouchId ? (
            <OptionRow
              label={t('login.quickLoginOptions.enableBiometrics', { authenticationMethod })}
              testID="allow-touch-id"
              disabled={isEnabling}
              isBusy={isEnabling}
              onPress={enable}
              style={shouldPromptForPinLogin && [s.bb, s.b__strokeGray]}
            />
          ) : null}
          {shouldPromptForPinLogin ? (
            <OptionRow
              label={t('login.quickLoginOptions.codeSetup')}
              testID="allow-pin-code"
              disabled={isEnabling}
              onPress={setUpPin}
            />
          ) : null}
        </View>
        <LMBlueLink
          I18nId="login.quickLoginOptions.skip"
          testID="skipQuickLogin"
          onPress={skip}
          style={s.pv2}
        />
      </ScrollView>
    </SafeAreaView>
  );
};
