import * as Keychain from 'react-native-keychain';

import type { Credentials } from './keychain.types';

/** A backup doesn't bring the entries to another phone. The locked phone can read them too. */
const PROTECTION = { accessible: Keychain.ACCESSIBLE.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY };

export const setInternetCredentials = async (
  server: string,
  username: string,
  password: string,
) => {
  const stored = await Keychain.setInternetCredentials(server, username, password, PROTECTION);
  if (!stored) throw new Error('The keychain did not store the entry');
};

export const getInternetCredentials = async (server: string): Promise<Credentials | false> => {
  const entry = await Keychain.getInternetCredentials(server);
  return entry && { username: entry.username, password: entry.password };
};

export const resetInternetCredentials = async (server: string) => {
  await Keychain.resetInternetCredentials({ server });
};
