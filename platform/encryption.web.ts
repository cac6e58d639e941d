import { createStore, set } from 'idb-keyval';

/** The private key stays in the browser's own store, unreadable for scripts. */
export const generateKey = async (alias: string): Promise<string> => {
  const pair = await crypto.subtle.generateKey({ name: 'ECDH', namedCurve: 'P-256' }, false, [
    'deriveBits',
  ]);
  await set(alias, pair, createStore('encryption', 'keyPairs'));
  return JSON.stringify(await crypto.subtle.exportKey('jwk', pair.publicKey));
};
