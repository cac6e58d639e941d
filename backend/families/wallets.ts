import type { FastifyInstance } from 'fastify';

import { hostOf } from '../links';
import { consumerOf } from '../state/sessions';
import { walletOf } from '../state/wallet';

/** The two wallet-style methods: the phone's own and the sibling app's. */
export const wallets = async (server: FastifyInstance) => {
  server.get('/v1/consumers/payment-routing', async request => {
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
    walletOf(consumerOf(request)).preferredMethod = 'TINDLE_PAY';
    return {};
  });

  server.delete('/v1/consumers/tindle/payment-method', async (request, reply) => {
    const wallet = walletOf(consumerOf(request));
    wallet.tindleTag = '';
    if (wallet.preferredMethod === 'TINDLE_PAY') wallet.preferredMethod = 'CREDIT_CARD';
    return reply.code(204).send();
  });
};
