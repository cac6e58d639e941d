import { isAndroid } from '#/core/helpers/platform';
import { t } from '#/core/i18n/I18n';
import { NavigationService } from '#/core/navigation/NavigationService';
import { fingerprintSensor } from '#/platform/security/biometricEntries';
import { BIOMETRIC_ERROR_CODES } from '#/platform/security/biometricEntries.types';
import { showSystemToast } from '#/platform/system/systemToast';
import { createBiometricsError } from '../errors';
import { storedItem } from './storedItem';
import type { BiometricsAPI } from './types';

const toLoginError = (error: unknown) => {
  switch ((error as { code?: string }).code) {
    case BIOMETRIC_ERROR_CODES.cancelled:
      return createBiometricsError('BIOMETRICS_5_COMPAT', error);
    case BIOMETRIC_ERROR_CODES.tooManyAttempts:
      return createBiometricsError('BIOMETRICS_3_COMPAT', error);
    default:
      return createBiometricsError('BIOMETRICS_6_COMPAT', error);
  }
};

const readByFinger = async () => {
  NavigationService.navigate('biometricsCompatLoginScreen');
  const stopWarnings = fingerprintSensor.onWarning(() =>
    showSystemToast(t('helper.biometrics.warning')),
  );
  try {
    return await storedItem.read();
  } catch (error) {
    throw toLoginError(error);
  } finally {
    stopWarnings();
    NavigationService.goBack();
  }
};

type CompatAccess = Pick<
  BiometricsAPI,
  'getSupportedBiometryType' | 'enableBiometrics' | 'loginWithBiometrics' | 'cancelBiometricsLogin'
>;

/** For older Android, which has a sensor but no prompt: the app's own screen asks for the finger. */
export const compatAccess: CompatAccess = {
  getSupportedBiometryType: async () => {
    const answers = await Promise.all([
      fingerprintSensor.isHardwareDetected(),
      fingerprintSensor.hasPermission(),
      fingerprintSensor.hasEnrolledFingerprints(),
    ]);
    return isAndroid && answers.every(Boolean) ? 'Fingerprint' : 'None';
  },

  enableBiometrics: async credentials => {
    if ((await compatAccess.getSupportedBiometryType()) === 'None') {
      throw createBiometricsError('BIOMETRICS_1_COMPAT');
    }
    await storedItem.write(credentials);
  },

  loginWithBiometrics: async () => {
    const credentials = await readByFinger();
    if (!credentials) throw createBiometricsError('BIOMETRICS_7_COMPAT');
    return credentials;
  },

  cancelBiometricsLogin: async () => fingerprintSensor.cancelRead(),
};
