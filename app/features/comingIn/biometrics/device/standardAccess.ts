import { isIOS } from '#/core/helpers/platform';
import { t } from '#/core/i18n/I18n';
import {
  canImplyAuthentication,
  getSupportedBiometryType,
} from '#/platform/security/biometricEntries';
import { BIOMETRIC_ERROR_CODES } from '#/platform/security/biometricEntries.types';
import { createBiometricsError } from '../errors';
import type { BiometryType } from '../types';
import { storedItem } from './storedItem';
import type { BiometricsAPI } from './types';
import { validateCredentials } from './validateCredentials';

const toLoginError = (error: unknown) => {
  const { code, message } = error as { code?: string; message?: string };
  switch (code) {
    case BIOMETRIC_ERROR_CODES.cancelled:
      return createBiometricsError('BIOMETRICS_2', error);
    case BIOMETRIC_ERROR_CODES.tooManyAttempts:
      return createBiometricsError('BIOMETRICS_3', error);
    case BIOMETRIC_ERROR_CODES.crypto:
      return message?.includes('Too many attempts')
        ? createBiometricsError('BIOMETRICS_4', error)
        : createBiometricsError('BIOMETRICS_5', error);
    default:
      return createBiometricsError('BIOMETRICS_6', error);
  }
};

/** The system's prompt guards the item. Operations call one another through the set that holds them, replaced ones included. */
export const createStandardAccess = (replaced: Partial<BiometricsAPI> = {}): BiometricsAPI => {
  const api: BiometricsAPI = {
    getSupportedBiometryType: async () => {
      const [type, canAskForBiometricsAlone] = await Promise.all([
        getSupportedBiometryType(),
        canImplyAuthentication(),
      ]);
      const isUsable = isIOS ? canAskForBiometricsAlone : type === 'Fingerprint';
      return type && isUsable ? (type as BiometryType) : 'None';
    },

    isBiometricsLoginAvailable: async () =>
      (await api.getSupportedBiometryType()) !== 'None' &&
      (await storedItem.exists()) &&
      Boolean(await storedItem.getEmail()),

    isBiometricsEnabledForAccount: async email =>
      Boolean(email) &&
      (await api.isBiometricsLoginAvailable()) &&
      (await storedItem.getEmail())?.toLowerCase() === email?.toLowerCase(),

    enableBiometrics: async credentials => {
      if ((await api.getSupportedBiometryType()) === 'None') {
        throw createBiometricsError('BIOMETRICS_1');
      }
      await storedItem.write(credentials);
    },

    updateBiometricCredentials: async ({ email, ...renewed }) => {
      if (!(await api.isBiometricsEnabledForAccount(email))) return;
      // A consumer may type the e-mail in another letter case, but validation compares it exactly.
      const storedEmail = (await storedItem.getEmail()) ?? email;
      await api.enableBiometrics({ ...renewed, email: storedEmail });
    },

    disableBiometrics: storedItem.remove,

    loginWithBiometrics: async () => {
      const credentials = await storedItem
        .read({
          title: t('biometrics.authenticationPrompt'),
          cancel: t('biometrics.authenticationPromptCancel'),
        })
        .catch(error => Promise.reject(toLoginError(error)));
      if (!credentials) throw createBiometricsError('BIOMETRICS_7');
      return credentials;
    },

    validateCredentials,

    cancelBiometricsLogin: async () => {},

    ...replaced,
  };
  return api;
};
