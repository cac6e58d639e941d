import { createStore, get, set } from 'idb-keyval';

const CURVE = { name: 'ECDH', namedCurve: 'P-256' };

const keyPairs = () => createStore('encryption', 'keyPairs');

const toBase64 = (bytes: ArrayBuffer | Uint8Array) =>
  btoa(String.fromCharCode(...new Uint8Array(bytes)));

/** The private key stays in the browser's own store, unreadable for scripts. */
export const generateKey = async (alias: string): Promise<string> => {
  const pair = await crypto.subtle.generateKey(CURVE, false, ['deriveBits']);
  await set(alias, pair, keyPairs());
  return JSON.stringify(await crypto.subtle.exportKey('jwk', pair.publicKey));
};

/**
 * AES-GCM under a key that only the two key pairs can derive (ECDH, then HKDF with a fresh salt).
 * Gives the sender's public key, the salt, the nonce and the cipher text, in base64 and joined by dots.
 */
export const encryptPayload = async (
  payload: string,
  serverKey: string,
  alias: string,
): Promise<string> => {
  const { subtle } = crypto;
  const pair = await get<CryptoKeyPair>(alias, keyPairs());
  if (!pair) throw new Error('There is no key pair under this alias');
  const server = await subtle.importKey('jwk', JSON.parse(serverKey), CURVE, false, []);
  const secret = await subtle.deriveBits({ name: 'ECDH', public: server }, pair.privateKey, 256);

  const salt = crypto.getRandomValues(new Uint8Array(16));
  const iv = crypto.getRandomValues(new Uint8Array(12));
  const key = await subtle.deriveKey(
    { name: 'HKDF', hash: 'SHA-256', salt, info: new Uint8Array() },
    await subtle.importKey('raw', secret, 'HKDF', false, ['deriveKey']),
    { name: 'AES-GCM', length: 256 },
    false,
    ['encrypt'],
  );
  const text = new TextEncoder().encode(payload);
  const sealed = await subtle.encrypt({ name: 'AES-GCM', iv }, key, text);
  return [await subtle.exportKey('raw', pair.publicKey), salt, iv, sealed].map(toBase64).join('.');
};
