import AsyncStorage from '@react-native-async-storage/async-storage';

import { getBundleId } from '#/core/config/deviceFacts';
import { biometricEntries } from '#/platform/security/biometricEntries';
import type { PromptTexts } from '#/platform/security/biometricEntries.types';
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
 * The refresh token lies under the biometric check. The account's e-mail, region and country are kept beside it,
 * where they can be read without a prompt.
 */
export const storedItem = {
  exists: () => biometricEntries.has(ID_BIOMETRICS_CREDENTIALS()).catch(() => false),

  getEmail: () => AsyncStorage.getItem(ID_BIOMETRICS_DATA()),

  write: async ({ email, refreshToken, region, countryCode }: BiometricCredentials) => {
    await biometricEntries.write(ID_BIOMETRICS_CREDENTIALS(), email, refreshToken);
    await AsyncStorage.setMany({
      [ID_BIOMETRICS_DATA()]: email,
      [ID_BIOMETRICS_HOME()]: JSON.stringify({ region, countryCode }),
    });
  },

  /** Has the consumer pass the biometric check. Null when nothing usable is stored. */
  read: async (prompt?: PromptTexts): Promise<BiometricCredentials | null> => {
    const entry = await biometricEntries.read(ID_BIOMETRICS_CREDENTIALS(), prompt);
    if (!entry || !entry.password) return null;
    return { ...(await readHome()), email: entry.username, refreshToken: entry.password };
  },

  remove: async () => {
    await biometricEntries.remove(ID_BIOMETRICS_CREDENTIALS());
    await AsyncStorage.removeMany([ID_BIOMETRICS_DATA(), ID_BIOMETRICS_HOME()]);
  },
};
