import { createStore, del, get, set, update, type UseStore } from 'idb-keyval';

import { playsIPhone } from '../device/phoneChoice.web';
import { hasNotch } from '../device/screen.web';
import { askForFingerprint } from './fingerprintDialog.web';
import type { Credentials } from './keychain.types';

export const KEYCHAIN_ERROR_CODES = {
  cancelled: '-128',
  tooManyAttempts: '-25293',
  crypto: 'E_CRYPTO_FAILED',
} as const;

interface Entry {
  biometric: boolean;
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
  { biometric = false } = {},
) => {
  if (!isStored()) {
    memory.set(server, { username, password });
    return;
  }
  const iv = crypto.getRandomValues(new Uint8Array(12));
  const text = new TextEncoder().encode(JSON.stringify({ username, password }));
  const data = await crypto.subtle.encrypt({ name: 'AES-GCM', iv }, await getKey(), text);
  await set(entryName(server), { biometric, iv, data } satisfies Entry, entries());
};

const checkBiometrics = async (promptTitle: string) => {
  if (await askForFingerprint(promptTitle)) return;
  throw Object.assign(new Error('User canceled the operation.'), {
    code: KEYCHAIN_ERROR_CODES.cancelled,
  });
};

export const getInternetCredentials = async (
  server: string,
  { promptTitle }: { promptTitle?: string } = {},
): Promise<Credentials | false> => {
  if (!isStored()) return memory.get(server) ?? false;
  const entry = await get<Entry>(entryName(server), entries());
  if (!entry) return false;
  if (entry.biometric) await checkBiometrics(promptTitle ?? '');
  const text = await crypto.subtle.decrypt(
    { name: 'AES-GCM', iv: entry.iv },
    await getKey(),
    entry.data,
  );
  return JSON.parse(new TextDecoder().decode(text));
};

export const hasInternetCredentials = async (server: string): Promise<boolean> =>
  isStored() ? (await get(entryName(server), entries())) !== undefined : memory.has(server);

export const resetInternetCredentials = async (server: string) => {
  if (isStored()) await del(entryName(server), entries());
  else memory.delete(server);
};

export const getSupportedBiometryType = async (): Promise<string | null> => {
  if (!playsIPhone()) return 'Fingerprint';
  return hasNotch() ? 'FaceID' : 'TouchID';
};

export const canImplyAuthentication = async (): Promise<boolean> => true;
