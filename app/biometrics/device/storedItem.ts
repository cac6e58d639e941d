import AsyncStorage from '@react-native-async-storage/async-storage';

import {
  getInternetCredentials,
  hasInternetCredentials,
  resetInternetCredentials,
  setInternetCredentials,
} from '../../../platform/keychain';
import { getBundleId } from '../../config/deviceFacts';
import { BIOMETRICS_NAMESPACE } from '../namespaces';
import type { BiometricCredentials } from '../types';

const nameOf = (part: string) => `${getBundleId()}/lumoramobile/${BIOMETRICS_NAMESPACE}/${part}`;

const ID_BIOMETRICS_CREDENTIALS = () => nameOf('token');
const ID_BIOMETRICS_DATA = () => nameOf('data');

/**
 * The refresh token lies in the keychain. The e-mail that it belongs to is kept beside it, where it can be
 * read without a prompt.
 */
export const storedItem = {
  exists: () => hasInternetCredentials(ID_BIOMETRICS_CREDENTIALS()).catch(() => false),

  getEmail: () => AsyncStorage.getItem(ID_BIOMETRICS_DATA()),

  write: async ({ email, refreshToken }: BiometricCredentials, isProtected: boolean) => {
    await setInternetCredentials(ID_BIOMETRICS_CREDENTIALS(), email, refreshToken, {
      biometric: isProtected,
    });
    await AsyncStorage.setItem(ID_BIOMETRICS_DATA(), email);
  },

  /** A protected item takes a title for the system's prompt. Null when nothing usable is stored. */
  read: async (promptTitle?: string): Promise<BiometricCredentials | null> => {
    const entry = await getInternetCredentials(ID_BIOMETRICS_CREDENTIALS(), { promptTitle });
    return entry && entry.password ? { email: entry.username, refreshToken: entry.password } : null;
  },

  remove: async () => {
    await resetInternetCredentials(ID_BIOMETRICS_CREDENTIALS());
    await AsyncStorage.removeItem(ID_BIOMETRICS_DATA());
  },
};
