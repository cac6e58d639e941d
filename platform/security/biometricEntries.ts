import * as Keychain from 'react-native-keychain';

import { isIOS } from '#/core/helpers/platform';
import { nativeModule, onNativeEvent } from '../nativeModule';
import { getAndroidLevel } from '../system/permissions';
import {
  BIOMETRIC_ERROR_CODES,
  type BiometricEntries,
  type FingerprintSensor,
  type PromptTexts,
} from './biometricEntries.types';
import type { Credentials } from './keychain.types';

/** On Android, where the keychain's library would take the passcode for a finger. */
interface NativeFingerprintVault {
  isHardwareDetected(): Promise<boolean>;
  hasPermission(): Promise<boolean>;
  hasEnrolledFingerprints(): Promise<boolean>;
  write(name: string, username: string, password: string): Promise<void>;
  has(name: string): Promise<boolean>;
  read(name: string, prompt: PromptTexts | null): Promise<Credentials | null>;
  cancelRead(): void;
  remove(name: string): Promise<void>;
}

const vault = () => nativeModule<NativeFingerprintVault>('FingerprintVault');

const { cancelled, tooManyAttempts } = BIOMETRIC_ERROR_CODES;

const CODES: Record<string, string> = isIOS
  ? {
      [Keychain.ERROR_CODE.AUTH_CANCELED]: cancelled,
      [Keychain.ERROR_CODE.BIOMETRIC_LOCKOUT]: tooManyAttempts,
      // Every attempt of the prompt failed.
      [Keychain.ERROR_CODE.AUTH_ERROR]: tooManyAttempts,
    }
  : {
      // Android's own numbers: cancelled by the system, the consumer and the prompt's button; locked, and for good.
      5: cancelled,
      10: cancelled,
      13: cancelled,
      7: tooManyAttempts,
      9: tooManyAttempts,
    };

const failRead = (error: { code?: string; message?: string }) => {
  const { code = '', message } = error;
  throw Object.assign(new Error(message), { code: CODES[code] ?? code });
};

const onIPhone: BiometricEntries = {
  write: async (name, username, password) => {
    const stored = await Keychain.setInternetCredentials(name, username, password, {
      accessControl: Keychain.ACCESS_CONTROL.BIOMETRY_CURRENT_SET,
      accessible: Keychain.ACCESSIBLE.WHEN_UNLOCKED_THIS_DEVICE_ONLY,
    });
    if (!stored) throw new Error('The keychain did not store the entry');
  },
  has: server => Keychain.hasInternetCredentials({ server }),
  read: (name, prompt) =>
    Keychain.getInternetCredentials(name, { authenticationPrompt: prompt }).catch(failRead),
  remove: async server => {
    await Keychain.resetInternetCredentials({ server });
  },
};

const onAndroid: BiometricEntries = {
  write: async (name, username, password) => {
    const native = vault();
    if (!native) throw new Error('This build has no vault for fingerprints');
    await native.write(name, username, password);
  },
  has: async name => (await vault()?.has(name)) ?? false,
  read: async (name, prompt) =>
    (await vault()
      ?.read(name, prompt ?? null)
      .catch(failRead)) ?? false,
  remove: async name => vault()?.remove(name),
};

export const biometricEntries = isIOS ? onIPhone : onAndroid;

export const fingerprintSensor: FingerprintSensor = {
  isHardwareDetected: async () => (await vault()?.isHardwareDetected()) ?? false,
  hasPermission: async () => (await vault()?.hasPermission()) ?? false,
  hasEnrolledFingerprints: async () => (await vault()?.hasEnrolledFingerprints()) ?? false,
  onWarning: listener => onNativeEvent('FingerprintVault', 'warning', listener),
  cancelRead: () => vault()?.cancelRead(),
};

/** From this level on Android has a prompt of its own. */
const PROMPTING_ANDROID_LEVEL = 28;

/** What the system's prompt takes: "TouchID", "FaceID", "Fingerprint", "Face", "Iris", or null. */
export const getSupportedBiometryType = async (): Promise<string | null> => {
  const hasPrompt = isIOS || (vault() && getAndroidLevel() >= PROMPTING_ANDROID_LEVEL);
  return hasPrompt ? Keychain.getSupportedBiometryType() : null;
};

/** Whether the device can ask for biometrics alone, without its passcode. iOS only: Android never answers. */
export const canImplyAuthentication = async (): Promise<boolean> =>
  isIOS &&
  Keychain.canImplyAuthentication({ authenticationType: Keychain.AUTHENTICATION_TYPE.BIOMETRICS });
