import AsyncStorage from '@react-native-async-storage/async-storage';

import { getBundleId } from '#/core/config/deviceFacts';
import {
  getInternetCredentials,
  hasInternetCredentials,
  resetInternetCredentials,
  setInternetCredentials,
} from '#/platform/security/keychain';
import { BIOMETRICS_NAMESPACE } from '../namespaces';
import type { BiometricCredentials } from '../types';

const nameOf = (part: string) => `${getBundleId()}/lumoramobile/${BIOMETRICS_NAMESPACE}/${part}`;

const ID_BIOMETRICS_CREDENTIALS = () => nameOf('token');
const ID_BIOMETRICS_DATA = () => nameOf('data');
const ID_BIOMETRICS_HOME = () => nameOf('home');

type Home = Pick<BiometricCredentials, 'region' | 'countryCode'>;

const readHome = async (): Promise<Home> =>
  JSON.parse((await AsyncStorage.getItem(ID_BIOMETRICS_HOME())) ?? '{}');

/**
 * The refresh token lies in the keychain. The account's e-mail, region and country are kept beside it, where
 * they can be read without a prompt.
 */
export const storedItem = {
  exists: () => hasInternetCredentials(ID_BIOMETRICS_CREDENTIALS()).catch(() => false),

  getEmail: () => AsyncStorage.getItem(ID_BIOMETRICS_DATA()),

  write: async (credentials: BiometricCredentials, isProtected: boolean) => {
    const { email, refreshToken, region, countryCode } = credentials;
    await setInternetCredentials(ID_BIOMETRICS_CREDENTIALS(), email, refreshToken, {
      biometric: isProtected,
    });
    await AsyncStorage.setMany({
      [ID_BIOMETRICS_DATA()]: email,
      [ID_BIOMETRICS_HOME()]: JSON.stringify({ region, countryCode }),
    });
  },

  /** A protected item takes a title for the system's prompt. Null when nothing usable is stored. */
  read: async (promptTitle?: string): Promise<BiometricCredentials | null> => {
    const entry = await getInternetCredentials(ID_BIOMETRICS_CREDENTIALS(), { promptTitle });
    if (!entry || !entry.password) return null;
    return { ...(await readHome()), email: entry.username, refreshToken: entry.password };
  },

  remove: async () => {
    await resetInternetCredentials(ID_BIOMETRICS_CREDENTIALS());
    await AsyncStorage.removeMany([ID_BIOMETRICS_DATA(), ID_BIOMETRICS_HOME()]);
  },
};
