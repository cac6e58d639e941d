import { useEffect } from 'react';
import { AppState, StyleSheet, View } from 'react-native';

import { isIOS } from '#/core/helpers/platform';
import { t } from '#/core/i18n/I18n';
import { NavigationService } from '#/core/navigation/NavigationService';
import { LMActivityIndicator } from '#/core/sharedComponents/buttons/LMActivityIndicator';
import { LMSwitch } from '#/core/sharedComponents/pickers/LMSwitch';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppDispatch } from '#/core/state/hooks';
import { useRequestStatus } from '#/core/state/requestStatus/useRequestStatus';
import { palette } from '#/core/styles/palette';
import { s } from '#/core/styles/tachyons';
import { showAlert } from '#/platform/system/alert';
import {
  DISABLE_BIOMETRICS,
  disableBiometrics,
  ENABLE_BIOMETRICS,
  getBiometricsStatus,
} from '../actions';
import { getBiometricInputBlurb, getBiometricTypeBlurb } from '../texts';
import type { BiometryType } from '../types';
import { useBiometricsStatus } from '../useBiometricsStatus';

/** A device without biometrics still shows what it could have. */
const getLabel = (type: BiometryType) => {
  if (type !== 'None') return getBiometricTypeBlurb(type);
  return isIOS
    ? `${getBiometricInputBlurb('TouchID')}/${getBiometricInputBlurb('FaceID')}`
    : getBiometricInputBlurb('Fingerprint');
};

const explainMissingType = (biometricType: string) => {
  const text = (part: string) =>
    t(`biometrics.errorMessages.setup.toggleError.${part}`, { biometricType });
  showAlert(text('alertHeader'), text('alertBody'));
};

export const BiometricsToggle = () => {
  const dispatch = useAppDispatch();
  const { isBiometricsEnabledForAccount, supportedBiometryType } = useBiometricsStatus();
  const isEnabling = useRequestStatus(ENABLE_BIOMETRICS.baseType)?.isLoading;
  const isDisabling = useRequestStatus(DISABLE_BIOMETRICS.baseType)?.isLoading;
  const biometricType = getLabel(supportedBiometryType);
  const isMissing = supportedBiometryType === 'None';

  // The alert sends the consumer to the system's settings, over which this screen stays open.
  useEffect(() => {
    if (!isMissing) return undefined;
    const subscription = AppState.addEventListener('change', state => {
      if (state === 'active') dispatch(getBiometricsStatus.request());
    });
    return () => subscription.remove();
  }, [dispatch, isMissing]);

  // The switch shows what is stored: it moves once the flow that it starts has ended.
  const change = () => {
    if (isBiometricsEnabledForAccount) dispatch(disableBiometrics.request());
    else if (isMissing) explainMissingType(biometricType);
    else NavigationService.navigate('biometricsBottomSheet');
  };

  return (
    <View style={styles.row}>
      <LMText
        I18nId="biometrics.loginUsing"
        interpolationValues={{ biometricType }}
        style={[s.f5, s.flx_i, s.mr3, isMissing && s.darkGray]}
      />
      <View style={styles.control}>
        {isEnabling || isDisabling ? (
          <LMActivityIndicator color={palette.darkGray} style={styles.indicator} />
        ) : (
          <LMSwitch
            accessibilityLabel={t('biometrics.loginUsing', { biometricType })}
            onValueChange={change}
            testID="biometricsToggle"
            value={isBiometricsEnabledForAccount}
          />
        )}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  control: { height: 30, justifyContent: 'center' },
  indicator: { width: 20 },
});
