import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { isIOS } from '#/core/helpers/platform';
import { t } from '#/core/i18n/I18n';
import { goBackOnce } from '#/core/navigation/goBackOnce';
import type { ScreenProps } from '#/core/navigation/lazyScreen';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { LMBottomSheet } from '#/core/sharedComponents/sheets/LMBottomSheet';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppDispatch } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { enableBiometrics } from '#/features/comingIn/biometrics/actions';
import {
  getBiometricInputBlurb,
  getBiometricTypeBlurb,
} from '#/features/comingIn/biometrics/texts';
import type { BiometryType } from '#/features/comingIn/biometrics/types';
import { useBiometricsStatus } from '#/features/comingIn/biometrics/useBiometricsStatus';

/** A device that names no type still has one of its platform's. */
const getTypeText = (type: BiometryType) => {
  if (type !== 'None') return getBiometricTypeBlurb(type);
  return isIOS
    ? `${getBiometricInputBlurb('TouchID')}/${getBiometricInputBlurb('FaceID')}`
    : t('biometrics.inputType.fingerprint');
};

/** Warns of other people's fingers and faces before biometric login is switched on. */
export const BiometricsBottomSheet = ({ navigation }: Pick<ScreenProps, 'navigation'>) => {
  const dispatch = useAppDispatch();
  const { isBiometricsEnabledForAccount, supportedBiometryType } = useBiometricsStatus();
  const biometricType = getTypeText(supportedBiometryType);
  const { bottom } = useSafeAreaInsets();
  const confirm = () => {
    if (!isBiometricsEnabledForAccount) dispatch(enableBiometrics.request());
    goBackOnce(navigation);
  };
  return (
    <LMBottomSheet
      hidePill
      navigation={navigation}
      header={
        <LMText numberOfLines={1} style={[s.f4, s.b, s.pv2]}>
          {t('sharedComponents.biometricBottomSheet.header', { biometricType })}
        </LMText>
      }
    >
      <LMText
        I18nId="biometrics.disclaimer"
        interpolationValues={{ inputType: biometricType, biometricType }}
        style={[s.f5, s.mb4]}
      />
      <LMButton type="primary-dark" semiRounded onPress={confirm} style={{ marginBottom: bottom }}>
        {t('biometrics.enableBiometricsPrompt.button', { biometricType })}
      </LMButton>
    </LMBottomSheet>
  );
};
