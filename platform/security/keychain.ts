import * as Keychain from 'react-native-keychain';

import { isIOS } from '#/core/helpers/platform';
import type { Credentials } from './keychain.types';

/** A failed prompted read carries one of these as its `code`. */
export const KEYCHAIN_ERROR_CODES = {
  cancelled: '-128',
  tooManyAttempts: '-25293',
  crypto: 'E_CRYPTO_FAILED',
} as const;

const CODES: Record<string, string> = {
  [Keychain.ERROR_CODE.AUTH_CANCELED]: KEYCHAIN_ERROR_CODES.cancelled,
  [Keychain.ERROR_CODE.BIOMETRIC_LOCKOUT]: KEYCHAIN_ERROR_CODES.tooManyAttempts,
  [Keychain.ERROR_CODE.BIOMETRIC_LOCKOUT_PERMANENT]: KEYCHAIN_ERROR_CODES.tooManyAttempts,
  // iOS reports so that every attempt of the prompt failed. On Android it may mean anything.
  ...(isIOS && { [Keychain.ERROR_CODE.AUTH_ERROR]: KEYCHAIN_ERROR_CODES.tooManyAttempts }),
};

/** With `biometric`, only the biometrics that are enrolled now can open the entry, on this device alone. */
export const setInternetCredentials = async (
  server: string,
  username: string,
  password: string,
  { biometric = false } = {},
) => {
  const stored = await Keychain.setInternetCredentials(
    server,
    username,
    password,
    biometric
      ? {
          accessControl: Keychain.ACCESS_CONTROL.BIOMETRY_CURRENT_SET,
          accessible: Keychain.ACCESSIBLE.WHEN_UNLOCKED_THIS_DEVICE_ONLY,
        }
      : undefined,
  );
  if (!stored) throw new Error('The keychain did not store the entry');
};

/** `promptTitle` heads the system's prompt for a biometric entry. */
export const getInternetCredentials = async (
  server: string,
  { promptTitle }: { promptTitle?: string } = {},
): Promise<Credentials | false> => {
  try {
    const entry = await Keychain.getInternetCredentials(
      server,
      promptTitle ? { authenticationPrompt: { title: promptTitle } } : undefined,
    );
    return entry && { username: entry.username, password: entry.password };
  } catch (error) {
    const { code, message } = error as { code?: string; message?: string };
    throw Object.assign(new Error(message), { code: CODES[code ?? ''] ?? code });
  }
};

export const hasInternetCredentials = (server: string): Promise<boolean> =>
  Keychain.hasInternetCredentials({ server });

export const resetInternetCredentials = async (server: string) => {
  await Keychain.resetInternetCredentials({ server });
};

/** "TouchID", "FaceID", "Fingerprint", "Face", "Iris", or null. */
export const getSupportedBiometryType = (): Promise<string | null> =>
  Keychain.getSupportedBiometryType();

/** Whether the device can ask for biometrics alone, without its passcode. iOS only. */
export const canImplyAuthentication = (): Promise<boolean> =>
  Keychain.canImplyAuthentication({ authenticationType: Keychain.AUTHENTICATION_TYPE.BIOMETRICS });
