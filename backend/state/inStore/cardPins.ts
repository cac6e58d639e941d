import { createDecipheriv, createECDH, createHmac, hkdfSync, randomBytes } from 'node:crypto';

import { ApiError } from '../../errors';
import type { Consumer } from '../consumers';
import { perConsumer } from '../perConsumer';
import { serviceCardOf } from './serviceCards';

const TAG_LENGTH = 16;
/** Heads a curve's point that is written with both coordinates. */
const WHOLE_POINT = Buffer.of(4);

const serverPair = createECDH('prime256v1');
const serverPoint = serverPair.generateKeys();
const pepper = randomBytes(32);

/** As a JSON Web Key. */
export const SERVER_PUBLIC_KEY = JSON.stringify({
  kty: 'EC',
  crv: 'P-256',
  x: serverPoint.subarray(1, 33).toString('base64url'),
  y: serverPoint.subarray(33).toString('base64url'),
});

const heldBy = perConsumer((): { phoneKeys: Buffer[]; pinHash?: string } => ({ phoneKeys: [] }));

const hashOf = (pin: string) => createHmac('sha256', pepper).update(pin).digest('hex');

export const addPhoneKey = (consumer: Consumer, jwk: string) => {
  try {
    const { x, y } = JSON.parse(jwk) as { x: string; y: string };
    const coordinates = [x, y].map(text => Buffer.from(text, 'base64url'));
    heldBy(consumer).phoneKeys.push(Buffer.concat([WHOLE_POINT, ...coordinates]));
  } catch {
    throw new ApiError(422, 'invalid_public_key');
  }
};

/** The other half of `encryptPayload` in platform/security/encryption.web.ts. */
export const decryptFromPhone = (consumer: Consumer, envelope: string): Record<string, unknown> => {
  const [sender, salt, iv, sealed] = envelope.split('.').map(text => Buffer.from(text, 'base64'));
  const { phoneKeys } = heldBy(consumer);
  // A phone sends its key once, and this process may have started anew since.
  if (phoneKeys.length > 0 && !phoneKeys.some(key => key.equals(sender)))
    throw new ApiError(403, 'unknown_public_key');
  try {
    const key = hkdfSync('sha256', serverPair.computeSecret(sender), salt, '', 32);
    const decipher = createDecipheriv('aes-256-gcm', Buffer.from(key), iv, {
      authTagLength: TAG_LENGTH,
    }).setAuthTag(sealed.subarray(-TAG_LENGTH));
    const parts = [decipher.update(sealed.subarray(0, -TAG_LENGTH)), decipher.final()];
    return JSON.parse(Buffer.concat(parts).toString());
  } catch {
    throw new ApiError(422, 'invalid_payload');
  }
};

export const setPin = (consumer: Consumer, pin: unknown) => {
  const card = serviceCardOf(consumer);
  if (typeof pin !== 'string' || !/^\d{4}$/.test(pin)) throw new ApiError(422, 'invalid_pin');
  heldBy(consumer).pinHash = hashOf(pin);
  card.pinSet = true;
};

export const isPinOf = (consumer: Consumer, pin: string) =>
  heldBy(consumer).pinHash === hashOf(pin);

/** Each opens the issuer's page, until a PIN is set with it. */
export const pinTokens = new Map<string, Consumer>();
