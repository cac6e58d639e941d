import { isAndroid } from '#/core/helpers/platform';
import { t } from '#/core/i18n/I18n';
import { NavigationService } from '#/core/navigation/NavigationService';
import * as fingerprint from '#/platform/security/fingerprint';
import { showSystemToast } from '#/platform/system/systemToast';
import { createBiometricsError } from '../errors';
import { storedItem } from './storedItem';
import type { BiometricsAPI } from './types';

const toLoginError = (error: unknown) => {
  switch ((error as { code?: string }).code) {
    case fingerprint.FINGERPRINT_ERROR_CODES.cancelled:
      return createBiometricsError('BIOMETRICS_5_COMPAT', error);
    case fingerprint.FINGERPRINT_ERROR_CODES.tooManyAttempts:
      return createBiometricsError('BIOMETRICS_3_COMPAT', error);
    default:
      return createBiometricsError('BIOMETRICS_6_COMPAT', error);
  }
};

const checkFingerprint = async () => {
  NavigationService.navigate('biometricsCompatLoginScreen');
  try {
    await fingerprint.authenticate(() => showSystemToast(t('helper.biometrics.warning')));
  } catch (error) {
    throw toLoginError(error);
  } finally {
    NavigationService.goBack();
  }
};

type CompatAccess = Pick<
  BiometricsAPI,
  'getSupportedBiometryType' | 'enableBiometrics' | 'loginWithBiometrics' | 'cancelBiometricsLogin'
>;

/** For Android phones whose keychain can't use the fingerprint sensor: the app asks the sensor itself. */
export const compatAccess: CompatAccess = {
  getSupportedBiometryType: async () => {
    const answers = await Promise.all([
      fingerprint.isHardwareDetected(),
      fingerprint.hasPermission(),
      fingerprint.hasEnrolledFingerprints(),
    ]);
    return isAndroid && answers.every(Boolean) ? 'Fingerprint' : 'None';
  },

  enableBiometrics: async credentials => {
    if ((await compatAccess.getSupportedBiometryType()) === 'None') {
      throw createBiometricsError('BIOMETRICS_1_COMPAT');
    }
    await storedItem.write(credentials, false);
  },

  loginWithBiometrics: async () => {
    await checkFingerprint();
    const credentials = await storedItem.read();
    if (!credentials) throw createBiometricsError('BIOMETRICS_7_COMPAT');
    return credentials;
  },

  cancelBiometricsLogin: async () => fingerprint.cancelAuthentication(),
};
