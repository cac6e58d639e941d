/*
 * Serves the consumer's in-store card: fetching and creating it, the check before it goes into a
 * phone's wallet, the code steps, and the data that each kind of wallet asks for. The consumer's
 * serviceCard value picks the call that is to fail, so one seeded consumer can fail at one step
 * and pass the others. The wallet routes are built from the table WALLET_DATA, and each request to
 * them issues a token first and then shapes it for that wallet.
 */
import type { FastifyInstance, FastifyRequest } from 'fastify';

import { ApiError } from '../../errors';
import { addressesOf } from '../../state/account/addresses';
import { checkSentCode } from '../../state/account/sentCodes';
import { type Consumer, toInternational } from '../../state/consumers';
import {
  createServiceCard,
  issueWalletToken,
  networkOf,
  serviceCardOf,
} from '../../state/inStore/serviceCards';
import { walletOf } from '../../state/paying/wallet';
import { consumerOf } from '../../state/sessions';

const outage = () => new ApiError(500, 'internal_error', 'The card service is not available');

/**
 * Has three outcomes: a 412 for a declined consumer, CARD_SCAN with the card to be scanned, or OK.
 * Without a preferred card there is nothing to scan, so even a consumer seeded with needs-scan
 * gets OK.
 */
const provisionCheck = (consumer: Consumer) => {
  serviceCardOf(consumer);
  if (consumer.serviceCard === 'declined') throw new ApiError(412, 'provisioning_declined');
  const card = walletOf(consumer).cards.find(({ preferred }) => preferred);
  if (consumer.serviceCard !== 'needs-scan' || !card) return { provisionResult: 'OK' };
  // The expiry puts the year first, and Number drops a leading zero: '2030-04' becomes year 2030
  // and month 4.
  const [expiryYear, expiryMonth] = card.expiry.split('-').map(Number);
  return {
    provisionResult: 'CARD_SCAN',
    lastFour: card.truncatedNumber,
    cardBrand: card.brand,
    expiryMonth,
    expiryYear,
  };
};

/**
 * Taken from the function itself, so the builders below stop compiling if a field they use is
 * dropped from the token.
 */
type WalletToken = ReturnType<typeof issueWalletToken>;

/** In place of the encrypted card each wallet gets its new token's id, which the browser's wallet keeps. */
const WALLET_DATA: Record<string, (token: WalletToken, consumer: Consumer) => object> = {
  // Only encryptedPassData says which token this is; the other two fields hold a fixed text.
  applepay: ({ referenceId }) => ({
    encryptedPassData: referenceId,
    activationData: 'local',
    ephemeralPublicKey: 'local',
  }),
  samsungpay: ({ referenceId, serviceProvider }) => ({
    cardType: 'PAYMENT',
    tokenServiceProvider: serviceProvider,
    extraProvisionPayload: referenceId,
  }),
  // The one builder that needs the consumer, because this wallet also wants a name, a home address
  // and a phone number.
  googlepay: ({ referenceId, serviceProvider }, consumer) => {
    const { line1, suburb, state, postcode, countryCode } = addressesOf(consumer).home;
    return {
      opaquePaymentCard: referenceId,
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
        network: networkOf(consumer),
        tokenServiceProvider: serviceProvider,
        displayName: 'In-store card',
        lastDigits: serviceCardOf(consumer).lastFour,
      },
    };
  },
};

/** The consumer of a call, unless they are seeded for it to fail. */
const consumerUnless = (
  request: FastifyRequest,
  course: Consumer['serviceCard'],
  failure = outage,
) => {
  const consumer = consumerOf(request);
  // The failure is made by a function, so an error is created only when it is thrown. Callers that
  // pass none get the 500 of outage.
  if (consumer.serviceCard === course) throw failure();
  return consumer;
};

export const serviceCard = async (server: FastifyInstance) => {
  const url = '/v1/consumers/pos-card';

  server.get(url, async request => serviceCardOf(consumerUnless(request, 'fetch-fails')));
  server.post<{ Body: { cardPolicyAgree?: boolean; cardType: string } }>(url, async request => {
    const consumer = consumerUnless(request, 'creation-fails');
    // A missing cardPolicyAgree counts as a refusal, just like false, and no card is created.
    if (!request.body.cardPolicyAgree) throw new ApiError(422, 'card_policy_not_agreed');
    return createServiceCard(consumer, request.body.cardType);
  });

  server.post(`${url}/card-provision`, async request => provisionCheck(consumerOf(request)));
  server.post(`${url}/code`, async request => {
    // Called for its check alone. The consumer seeded for it gets a 429 in place of the usual 500.
    consumerUnless(request, 'too-many-codes', () => new ApiError(429, 'too_many_requests'));
    return {};
  });
  server.post<{ Body: { code: string } }>(`${url}/verify`, async request => {
    // The result isn't used: a wrong code can stop the call only by an error thrown from the
    // check.
    checkSentCode(consumerOf(request).id, request.body.code);
    return {};
  });

  // Each key is the last part of a path, so a new entry in the table gets its route without
  // further code.
  for (const [wallet, toData] of Object.entries(WALLET_DATA)) {
    server.post(`${url}/${wallet}`, async request => {
      // Comes before the token is issued, so a seeded failure leaves no new token behind.
      const consumer = consumerUnless(request, 'wallet-data-fails');
      return toData(issueWalletToken(consumer), consumer);
    });
  }
};
