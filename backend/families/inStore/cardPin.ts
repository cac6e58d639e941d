/*
 * Offers two ways to choose a PIN for the consumer's service card. One hands out a PIN token,
 * which the issuer's web page takes back. In the other the phone and the server first exchange
 * public keys, after which the app sends the PIN in an encrypted payload.
 */
import type { FastifyInstance } from 'fastify';
import { randomUUID } from 'node:crypto';

import { ApiError } from '../../errors';
import {
  addPhoneKey,
  decryptFromPhone,
  pinTokens,
  SERVER_PUBLIC_KEY,
  setPin,
} from '../../state/inStore/cardPins';
import { serviceCardOf } from '../../state/inStore/serviceCards';
import { consumerOf } from '../../state/sessions';

/** What the app sends before it has fetched the card. */
const ANY_CARD = /^[0-]{36}$/;

export const cardPin = async (server: FastifyInstance) => {
  const url = '/v1/consumers/pos-card';

  server.post(`${url}/pin`, async request => {
    const consumer = consumerOf(request);
    // Called before the token is made, so that if it throws, no token is left behind.
    serviceCardOf(consumer);
    const pinToken = randomUUID();
    pinTokens.set(pinToken, consumer);
    return { pinToken };
  });

  server.post<{ Body: { base64EncodedPublicKey?: string } }>(`${url}/public-key`, async request => {
    const { base64EncodedPublicKey = '' } = request.body;
    addPhoneKey(consumerOf(request), Buffer.from(base64EncodedPublicKey, 'base64').toString());
    return {};
  });

  server.get(`${url}/pin/encryption-key`, async request => {
    consumerOf(request);
    // Keys travel as base64 of their text in both directions; the phone's key is decoded in the
    // same way above.
    return { publicKey: Buffer.from(SERVER_PUBLIC_KEY).toString('base64') };
  });

  server.post<{ Body: { payload?: string } }>(`${url}/set-pin`, async request => {
    const consumer = consumerOf(request);
    const sent = decryptFromPhone(consumer, String(request.body.payload));
    // The user token inside the payload and the one in the header must both be the consumer's id,
    // which ties the payload to this session. The card token must be the card's own or the
    // 36-character placeholder.
    const isTheirs =
      [sent.user_token, request.headers['x-user-token']].every(id => id === consumer.id) &&
      (sent.card_token === serviceCardOf(consumer).token || ANY_CARD.test(String(sent.card_token)));
    if (!isTheirs) throw new ApiError(403, 'forbidden');
    setPin(consumer, sent.pin);
    return {};
  });
};
