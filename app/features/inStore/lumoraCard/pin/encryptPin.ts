import { encryptPayload } from '#/platform/security/encryption';
import { toPublicJwk } from './toPublicJwk';

interface PinPayload {
  card_token: string | null;
  client_id: string;
  user_token: string;
  pin: string;
}

/** Stands for a card that hasn't been fetched. The back-end knows the consumer's card all the same. */
const PLACEHOLDER_CARD_TOKEN = '00000000-0000-0000-0000-000000000000';

/** `serverPublicKey` is the base64 of a JSON Web Key. An empty card token is filled in place. */
export const encryptPin = async (
  payload: PinPayload,
  serverPublicKey: string,
  keyPairStorageKey: string,
) => {
  const serverKey = toPublicJwk(atob(serverPublicKey));
  payload.card_token ||= PLACEHOLDER_CARD_TOKEN;
  const text = JSON.stringify(payload, ['card_token', 'client_id', 'user_token', 'pin']);
  return encryptPayload(text, serverKey, keyPairStorageKey);
};
