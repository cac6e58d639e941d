import type { FastifyInstance } from 'fastify';

import { ApiError, notFound } from '../../errors';
import type { Consumer } from '../../state/consumers';
import { timeFromNow } from '../../state/dates';
import { standingOf, totalOwed } from '../../state/orders/standing';
import { purchaseAgreementsOf } from '../../state/paying/agreements';
import { perConsumer } from '../../state/perConsumer';
import { consumerOf } from '../../state/sessions';

interface Flyer {
  memberId: string;
  surname: string;
  linkedAt: string;
}

export const linkedFlyer = perConsumer(() => ({ flyer: null as Flyer | null }));

const MEMBER_ID = /^\d{6,10}$/;

const devicesOf = perConsumer(() => ({
  sessions: [
    {
      id: '1',
      type: 'MOBILE',
      device: 'This phone',
      location: 'Northport',
      browser: 'App',
      lastLoginAt: timeFromNow(0),
    },
    {
      id: '2',
      type: 'WEB',
      device: 'Laptop',
      location: 'Northport',
      browser: 'Firefox',
      lastLoginAt: timeFromNow(-12),
    },
  ],
}));

const eligibilityOf = (consumer: Consumer) => {
  const nonZeroBalanceOrders = totalOwed(consumer) > 0;
  const pendingOrders = purchaseAgreementsOf(consumer).some(({ status }) => status === 'ACTIVE');
  return { eligible: !nonZeroBalanceOrders && !pendingOrders, nonZeroBalanceOrders, pendingOrders };
};

export const account = async (server: FastifyInstance) => {
  server.get('/v1/consumers/sessions', async request => devicesOf(consumerOf(request)).sessions);
  server.delete<{ Params: { type: string; id: string } }>(
    '/v1/consumers/sessions/:type/:id',
    async (request, reply) => {
      const { type, id } = request.params;
      const held = devicesOf(consumerOf(request));
      held.sessions = held.sessions.filter(session => session.type !== type || session.id !== id);
      return reply.code(204).send();
    },
  );

  server.get('/v1/consumers/account/deactivate/eligible', async request =>
    eligibilityOf(consumerOf(request)),
  );
  server.put<{ Body: { deactivateReason: string } }>(
    '/v1/consumers/account/deactivate',
    async request => {
      const consumer = consumerOf(request);
      if (!eligibilityOf(consumer).eligible) {
        throw new ApiError(412, 'precondition_failed', 'There are payments left to make');
      }
      const standing = standingOf(consumer);
      standing.isSelfExcluded = true;
      standing.selfExclusionReason = request.body.deactivateReason;
      return {};
    },
  );
  server.put('/v1/consumers/account/reactivate', async request => {
    const standing = standingOf(consumerOf(request));
    standing.isSelfExcluded = false;
    standing.selfExclusionReason = null;
    return {};
  });

  const flyerUrl = '/v1/consumers/linked-accounts/qantas-frequent-flyer';
  server.post<{ Body: { memberId: string; surname: string } }>(flyerUrl, async request => {
    const { memberId, surname } = request.body;
    if (!MEMBER_ID.test(memberId)) {
      throw new ApiError(422, 'invalid_object', 'That membership number is not valid.');
    }
    const consumer = consumerOf(request);
    if (surname.trim().toLowerCase() !== consumer.surname.toLowerCase()) {
      throw new ApiError(422, 'surname_mismatch', 'That surname does not match the membership.');
    }
    const flyer = { memberId, surname, linkedAt: timeFromNow(0) };
    linkedFlyer(consumer).flyer = flyer;
    return flyer;
  });
  server.delete<{ Params: { memberId: string } }>(
    `${flyerUrl}/:memberId`,
    async (request, reply) => {
      const held = linkedFlyer(consumerOf(request));
      if (held.flyer?.memberId !== request.params.memberId) throw notFound('membership');
      held.flyer = null;
      return reply.code(204).send();
    },
  );
};
