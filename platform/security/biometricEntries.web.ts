import { playsIPhone } from '../device/phoneChoice.web';
import { hasNotch } from '../device/screen.web';
import {
  BIOMETRIC_ERROR_CODES,
  type BiometricEntries,
  type FingerprintSensor,
} from './biometricEntries.types';
import { askForFingerprint } from './fingerprintDialog.web';
import {
  getInternetCredentials,
  resetInternetCredentials,
  setInternetCredentials,
} from './keychain.web';

/** Tests have nobody who could answer a dialog. */
const asksForFinger = typeof indexedDB !== 'undefined';

export const biometricEntries: BiometricEntries = {
  write: setInternetCredentials,
  has: async name => Boolean(await getInternetCredentials(name)),
  read: async (name, prompt) => {
    const entry = await getInternetCredentials(name);
    if (entry && asksForFinger && !(await askForFingerprint(prompt?.title ?? ''))) {
      throw Object.assign(new Error('User canceled the operation.'), {
        code: BIOMETRIC_ERROR_CODES.cancelled,
      });
    }
    return entry;
  },
  remove: resetInternetCredentials,
};

/** The played phones have a prompt. */
export const fingerprintSensor: FingerprintSensor = {
  isHardwareDetected: async () => true,
  hasPermission: async () => true,
  hasEnrolledFingerprints: async () => true,
  onWarning: () => () => {},
  cancelRead: () => {},
};

export const getSupportedBiometryType = async (): Promise<string | null> => {
  if (!playsIPhone()) return 'Fingerprint';
  return hasNotch() ? 'FaceID' : 'TouchID';
};

export const canImplyAuthentication = async (): Promise<boolean> => true;
