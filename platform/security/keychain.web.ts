import { createStore, del, get, set, update, type UseStore } from 'idb-keyval';

import type { Credentials } from './keychain.types';

interface Entry {
  iv: Uint8Array<ArrayBuffer>;
  data: ArrayBuffer;
}

/** Where there is no IndexedDB (tests), entries live in memory. */
const memory = new Map<string, Credentials>();
const isStored = () => typeof indexedDB !== 'undefined';

let database: UseStore | undefined;
const entries = () => (database ??= createStore('keychain', 'entries'));

const KEY_NAME = 'key';
const entryName = (server: string) => `entry:${server}`;

/** The key never leaves the browser's own store: not even this script can read its bytes. */
const getKey = async (): Promise<CryptoKey> => {
  const stored = await get<CryptoKey>(KEY_NAME, entries());
  if (stored) return stored;
  const fresh = await crypto.subtle.generateKey({ name: 'AES-GCM', length: 256 }, false, [
    'encrypt',
    'decrypt',
  ]);
  let kept = fresh;
  // Two first writes may run at once: the key that is stored first counts for both.
  await update<CryptoKey>(KEY_NAME, existing => (kept = existing ?? fresh), entries());
  return kept;
};

export const setInternetCredentials = async (
  server: string,
  username: string,
  password: string,
) => {
  if (!isStored()) {
    memory.set(server, { username, password });
    return;
  }
  const iv = crypto.getRandomValues(new Uint8Array(12));
  const text = new TextEncoder().encode(JSON.stringify({ username, password }));
  const data = await crypto.subtle.encrypt({ name: 'AES-GCM', iv }, await getKey(), text);
  await set(entryName(server), { iv, data } satisfies Entry, entries());
};

export const getInternetCredentials = async (server: string): Promise<Credentials | false> => {
  if (!isStored()) return memory.get(server) ?? false;
  const entry = await get<Entry>(entryName(server), entries());
  if (!entry) return false;
  const text = await crypto.subtle.decrypt(
    { name: 'AES-GCM', iv: entry.iv },
    await getKey(),
    entry.data,
  );
  return JSON.parse(new TextDecoder().decode(text));
};

export const resetInternetCredentials = async (server: string) => {
  if (isStored()) await del(entryName(server), entries());
  else memory.delete(server);
};
