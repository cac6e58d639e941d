/*
 * Lets a consumer list, prefer, delete and add cards. Adding takes two calls with the vault
 * between them: start opens a trace and gives the vault's address, the app sends the card there,
 * and complete hands the trace to `addCard`. The cards live in the consumer's wallet, and the
 * routes that name a token look it up there first, so an unknown one is answered as not found
 * before anything changes.
 */
import type { FastifyInstance } from 'fastify';

import { ApiError, notFound } from '../../errors';
import type { Consumer } from '../../state/consumers';
import { isActive, ordersOf } from '../../state/orders/orders';
import { addCard } from '../../state/paying/addCard';
import { openTrace, vaultUrl } from '../../state/paying/traces';
import { preferCard, preferredCardOf, removeCards, walletOf } from '../../state/paying/wallet';
import { consumerOf } from '../../state/sessions';

/**
 * The patterns also match a number that is still being typed, since the digits after the prefix
 * are optional. A single 4 is already VISA, while DISCOVER needs four digits. AMEX ends at 15
 * digits, the others at 16.
 */
const CONFIGURATION = [
  { name: 'VISA', regex: '^4[0-9]{0,15}$', supported: true },
  { name: 'MASTERCARD', regex: '^(5[1-5]|2[2-7])[0-9]{0,14}$', supported: true },
  { name: 'AMEX', regex: '^3[47][0-9]{0,13}$', supported: true },
  { name: 'DISCOVER', regex: '^6(?:011|5[0-9]{2})[0-9]{0,12}$', supported: false },
];

const findCard = (consumer: Consumer, token: string) => {
  const card = walletOf(consumer).cards.find(held => held.token === token);
  if (!card) throw notFound('card');
  return card;
};

interface Completion {
  traceId: string;
  preferred?: boolean;
}

export const cards = async (server: FastifyInstance) => {
  server.get('/v1/consumers/card-configuration', async request => {
    consumerOf(request);
    return CONFIGURATION;
  });

  // The order types are added to a copy, so the cards in the wallet never carry them.
  server.get('/v1/consumers/cards', async request =>
    walletOf(consumerOf(request)).cards.map(card => ({
      ...card,
      supportedOrderTypes: card.creditCardType === 'DEBIT' ? ['PBI', 'PCL'] : ['PBI'],
    })),
  );

  server.get('/v1/consumers/cards/preferred', async request => {
    const card = preferredCardOf(consumerOf(request));
    if (!card) throw notFound('card');
    return card;
  });

  server.post<{ Params: { token: string } }>(
    '/v1/consumers/cards/:token/preferred',
    async request => {
      const consumer = consumerOf(request);
      const card = findCard(consumer, request.params.token);
      preferCard(walletOf(consumer), card);
      return card;
    },
  );

  server.delete<{ Params: { token: string } }>(
    '/v1/consumers/cards/:token',
    async (request, reply) => {
      const consumer = consumerOf(request);
      const { token } = findCard(consumer, request.params.token);
      // An active order still collects from its card. The card can go once the order is paid or
      // has been given another method.
      if (ordersOf(consumer).some(order => isActive(order) && order.payment.token === token)) {
        throw new ApiError(412, 'precondition_failed', 'The card is linked to outstanding orders');
      }
      removeCards(walletOf(consumer), [token]);
      return reply.code(204).send();
    },
  );

  server.post('/v1/consumers/cards/start', async request => {
    const consumer = consumerOf(request);
    // Turned down before a trace is opened, so nothing is left behind.
    if (consumer.behaviour === 'duplicate-card') throw new ApiError(412, 'duplicate_card');
    return { tokenisationUrl: vaultUrl(request), traceId: openTrace(consumer).id };
  });

  server.post<{ Body: Completion }>('/v1/consumers/cards/complete', async request =>
    addCard(consumerOf(request), request.body.traceId, request.body.preferred),
  );
};
