import { amplitudeClient } from '#/core/analytics/facade';
import { t } from '#/core/i18n/I18n';
import { BiometricsIcon } from '#/core/icons/BiometricsIcon';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { LMGradientSeparator } from '#/core/sharedComponents/rows/LMGradientSeparator';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { LMTitleText } from '#/core/sharedComponents/text/LMTitleText';
import { useAppDispatch } from '#/core/state/hooks';
import { useRequestStatus } from '#/core/state/requestStatus/useRequestStatus';
import { s } from '#/core/styles/tachyons';
import { ENABLE_BIOMETRICS, enableBiometrics } from '#/features/comingIn/biometrics/actions';
import { getBiometricTypeBlurb } from '#/features/comingIn/biometrics/texts';
import { useBiometricsStatus } from '#/features/comingIn/biometrics/useBiometricsStatus';
import { postAuthNext } from '#/features/comingIn/launch/actions';
import { useAnswerOnce } from '#/features/comingIn/launch/useAnswerOnce';
import { PromptPage } from '../components/PromptPage';

/** Offers biometric login after a login with the password. */
export const BiometricsSetupPromptScreen = () => {
  const dispatch = useAppDispatch();
  const { supportedBiometryType: type } = useBiometricsStatus();
  const isEnabling = Boolean(useRequestStatus(ENABLE_BIOMETRICS.baseType)?.isLoading);
  const getText = (id: string) =>
    t(`biometrics.enableBiometricsPrompt.${id}`, { biometricType: getBiometricTypeBlurb(type) });
  const logChoice = (skip: boolean) =>
    amplitudeClient.logEventWithProps('Biometrics Prompt - Viewed', { type, skip });

  const enable = () => {
    dispatch(enableBiometrics.request());
    logChoice(false);
  };
  const skip = useAnswerOnce(() => {
    dispatch(postAuthNext());
    logChoice(true);
  });
  return (
    <PromptPage
      onClose={skip}
      closeTestID="closeTouchIDButton"
      picture={
        <BiometricsIcon
          biometryType={type}
          hasShadow
          size={192}
          style={{ width: 'auto', flexShrink: 1 }}
        />
      }
    >
      <LMGradientSeparator />
      <LMTitleText style={[s.tc, s.mt3]}>{getText('heading')}</LMTitleText>
      <LMText style={[s.f5, s.tc, s.mt2, s.mb4]}>{getText('label')}</LMText>
      <LMButton
        semiRounded
        type="primary-dark"
        testID="allow-touch-id"
        disabled={isEnabling}
        loading={isEnabling}
        onPress={enable}
      >
        {getText('button')}
      </LMButton>
      <LMText accessibilityRole="button" onPress={skip} style={[s.f5, s.b, s.tc, s.pv3, s.mt2]}>
        {getText('cancel')}
      </LMText>
    </PromptPage>
  );
};
