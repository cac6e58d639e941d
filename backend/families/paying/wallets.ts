/*
 * Serves the payment routing and the wallet settings for two payment methods. The routes that
 * change something write to the record from walletOf in place. The tag in that record decides
 * whether the Tindle method exists: without it, preferring or removing the method ends in a 404.
 */
import type { FastifyInstance } from 'fastify';

import { ApiError, notFound } from '../../errors';
import { hostOf } from '../../links';
import { isActive, ordersOf } from '../../state/orders/orders';
import { walletOf } from '../../state/paying/wallet';
import { consumerOf } from '../../state/sessions';

/** The two wallet-style methods: the phone's own and the sibling app's. */
export const wallets = async (server: FastifyInstance) => {
  server.get('/v1/consumers/payment-routing', async request => {
    // Nothing in the answer depends on the consumer, so the call matters only for what it may
    // throw.
    consumerOf(request);
    return {
      url: `${hostOf(request)}/card-vault/wallet-tokens`,
      routing: { IN_STORE: 'local-in-store', ORDER: 'local-order' },
    };
  });

  server.post('/v1/consumers/applepay/preferred', async request => {
    walletOf(consumerOf(request)).preferredMethod = 'APPLE_PAY';
    return {};
  });

  server.get('/v1/consumers/tindle/payment-method', async request => {
    const consumer = consumerOf(request);
    const { tindleTag } = walletOf(consumer);
    // The list has one entry even without a tag; && then passes the empty tag on as both ids. With
    // a tag, consumer number 12 gets "tindle-12" and "tindle-source-12".
    return {
      tindlePaymentMethods: [
        {
          paymentMethodId: tindleTag && `tindle-${consumer.number}`,
          paymentSourceId: tindleTag && `tindle-source-${consumer.number}`,
          tindletag: tindleTag,
          supportedOrderTypes: ['PBI'],
        },
      ],
    };
  });

  server.put('/v1/consumers/tindle/preferred', async request => {
    const wallet = walletOf(consumerOf(request));
    if (!wallet.tindleTag) throw notFound('Tindle payment method');
    wallet.preferredMethod = 'TINDLE_PAY';
    return {};
  });

  server.delete('/v1/consumers/tindle/payment-method', async (request, reply) => {
    const consumer = consumerOf(request);
    const wallet = walletOf(consumer);
    if (!wallet.tindleTag) throw notFound('Tindle payment method');
    // An order blocks the removal only if it is both active and paid by this method, so finished
    // orders do not.
    if (
      ordersOf(consumer).some(order => isActive(order) && order.payment.method === 'TINDLE_PAY')
    ) {
      throw new ApiError(412, 'precondition_failed', 'It pays an outstanding order');
    }
    wallet.tindleTag = '';
    // Without this the preference would name a method that is gone. Another preference is left as
    // it is.
    if (wallet.preferredMethod === 'TINDLE_PAY') wallet.preferredMethod = 'CREDIT_CARD';
    return reply.code(204).send();
  });
};
