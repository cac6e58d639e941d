import type { FastifyInstance } from 'fastify';
import { randomUUID, webcrypto } from 'node:crypto';

import { notFound } from '../../errors';
import { addressesOf } from '../../state/addresses';
import type { Consumer } from '../../state/consumers';
import { toInternational } from '../../state/consumers';
import { perConsumer } from '../../state/perConsumer';
import { checkSentCode } from '../../state/sentCodes';
import { consumerOf } from '../../state/sessions';

interface ServiceCard {
  token: string;
  lastFour: string;
  cardType: string;
  walletTokens: { referenceId: string; serviceProvider: string }[];
}

const newServiceCard = ({ number }: Consumer, cardType: string): ServiceCard => ({
  token: randomUUID(),
  lastFour: String(7000 + number),
  cardType,
  walletTokens: [],
});

const heldCard = perConsumer(consumer => ({
  card: consumer.hasHistory ? newServiceCard(consumer, 'IN_STORE') : null,
}));

const cardOf = (consumer: Consumer) => {
  const { card } = heldCard(consumer);
  if (!card) throw notFound('card');
  return card;
};

/** The key with which the app hides a PIN on its way. Nothing here reads one. */
const pinKey = webcrypto.subtle
  .generateKey({ name: 'ECDH', namedCurve: 'P-256' }, true, ['deriveBits'])
  .then(({ publicKey }) => webcrypto.subtle.exportKey('jwk', publicKey))
  .then(key => Buffer.from(JSON.stringify(key)).toString('base64'));

const googlePayData = (consumer: Consumer) => {
  const { line1, suburb, state, postcode, countryCode } = addressesOf(consumer).home;
  return {
    opaquePaymentCard: 'local',
    pushTokenizeRequestData: {
      userAddress: {
        name: `${consumer.givenNames} ${consumer.surname}`,
        address1: line1,
        address2: '',
        city: suburb,
        state,
        postalCode: postcode,
        country: countryCode,
        phone: toInternational(consumer),
      },
      network: 'VISA',
      tokenServiceProvider: 'TOKEN_PROVIDER_VISA',
      displayName: 'In-store card',
      lastDigits: cardOf(consumer).lastFour,
    },
  };
};

export const serviceCard = async (server: FastifyInstance) => {
  const url = '/v1/consumers/pos-card';

  server.get(url, async request => cardOf(consumerOf(request)));
  server.post<{ Body: { cardType: string } }>(url, async request => {
    const consumer = consumerOf(request);
    const held = heldCard(consumer);
    held.card = newServiceCard(consumer, request.body.cardType);
    return held.card;
  });

  server.post(`${url}/card-provision`, async request => {
    consumerOf(request);
    return { provisionResult: 'OK' };
  });
  server.post(`${url}/code`, async request => {
    consumerOf(request);
    return {};
  });
  server.post<{ Body: { code: string } }>(`${url}/verify`, async request => {
    checkSentCode(consumerOf(request).id, request.body.code);
    return {};
  });

  server.post(`${url}/googlepay`, async request => googlePayData(consumerOf(request)));
  for (const wallet of ['applepay', 'samsungpay']) {
    server.post(`${url}/${wallet}`, async request => {
      cardOf(consumerOf(request));
      return { encryptedPassData: 'local', activationData: 'local', ephemeralPublicKey: 'local' };
    });
  }

  server.post(`${url}/pin`, async request => {
    cardOf(consumerOf(request));
    return { pinToken: randomUUID() };
  });
  server.get(`${url}/pin/encryption-key`, async request => {
    consumerOf(request);
    return { publicKey: await pinKey };
  });
  for (const step of ['set-pin', 'public-key']) {
    server.post(`${url}/${step}`, async request => {
      consumerOf(request);
      return {};
    });
  }
};
