import * as Keychain from 'react-native-keychain';

import type { Credentials } from './keychain.types';

/** A backup doesn't bring the entries to another phone. The locked phone can read them too. */
const PROTECTION = { accessible: Keychain.ACCESSIBLE.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY };

/**
 * Android's chip decrypts an entry anew at each read, which takes up to two seconds on some phones. The start asks for
 * those of the log-in seven times, and an open session may do so each second.
 */
const known = new Map<string, Promise<Credentials | false>>();

const change = async <Answer>(server: string, run: () => Promise<Answer>) => {
  known.delete(server);
  try {
    return await run();
  } finally {
    // A read that ran meanwhile may have found the old entry.
    known.delete(server);
  }
};

const read = async (server: string): Promise<Credentials | false> => {
  const entry = await Keychain.getInternetCredentials(server);
  return entry && { username: entry.username, password: entry.password };
};

export const setInternetCredentials = async (
  server: string,
  username: string,
  password: string,
) => {
  const stored = await change(server, () =>
    Keychain.setInternetCredentials(server, username, password, PROTECTION),
  );
  if (!stored) throw new Error('The keychain did not store the entry');
};

export const getInternetCredentials = async (server: string): Promise<Credentials | false> => {
  const reading = known.get(server) ?? read(server);
  known.set(server, reading);
  let entry: Credentials | false = false;
  try {
    entry = await reading;
  } finally {
    // Until an iPhone is unlocked for the first time, the read fails, or finds nothing where there is something.
    if (!entry) known.delete(server);
  }
  return entry;
};

export const resetInternetCredentials = async (server: string) => {
  await change(server, () => Keychain.resetInternetCredentials({ server }));
};
