import { amplitudeClient } from '../../analytics/facade';
import { ENABLE_BIOMETRICS, enableBiometrics } from '../../biometrics/actions';
import { getBiometricTypeBlurb } from '../../biometrics/texts';
import { useBiometricsStatus } from '../../biometrics/useBiometricsStatus';
import { t } from '../../i18n/I18n';
import { BiometricsIcon } from '../../icons/BiometricsIcon';
import { postAuthNext } from '../../launch/actions';
import { useAnswerOnce } from '../../launch/useAnswerOnce';
import { LMButton } from '../../sharedComponents/buttons/LMButton';
import { LMGradientSeparator } from '../../sharedComponents/rows/LMGradientSeparator';
import { LMText } from '../../sharedComponents/text/LMText';
import { LMTitleText } from '../../sharedComponents/text/LMTitleText';
import { useAppDispatch } from '../../state/hooks';
import { useRequestStatus } from '../../state/requestStatus/useRequestStatus';
import { s } from '../../styles/tachyons';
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
        accessibilityLabel="allow-touch-id"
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
