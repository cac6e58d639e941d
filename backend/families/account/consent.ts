import type { FastifyInstance } from 'fastify';

import { ApiError } from '../../errors';
import { perConsumer } from '../../state/perConsumer';
import { consumerOf } from '../../state/sessions';
import { openCheckoutLogin } from '../../state/shopping/checkoutLogins';

interface Consent {
  consented: boolean | null;
  version: string | null;
}

/** Somebody new hasn't been asked yet. */
export const consentOf = perConsumer(({ hasHistory }) => {
  const consent: Consent = hasHistory
    ? { consented: true, version: 'V2' }
    : { consented: null, version: null };
  return { creditChecks: consent, prescreenedOffers: consent };
});

export const consent = async (server: FastifyInstance) => {
  const url = '/v1/consumers/account/credit-check/consent';

  server.get(url, async request => {
    const consumer = consumerOf(request);
    if (consumer.behaviour === 'consent-unavailable') {
      throw new ApiError(503, 'Service Unavailable', 'Fail open; ask user for consent again');
    }
    return consentOf(consumer);
  });
  server.post<{ Body: { consentStatus: ReturnType<typeof consentOf> } }>(
    url,
    async (request, reply) => {
      Object.assign(consentOf(consumerOf(request)), request.body.consentStatus);
      return reply.code(202).send();
    },
  );

  server.post('/v1/consumers/security/checkout-login-token', async (request, reply) =>
    reply.code(201).send(openCheckoutLogin(consumerOf(request))),
  );
};
