import type { FastifyInstance } from 'fastify';

import { ApiError } from '../../errors';
import { timeFromNow } from '../../state/dates';
import { perConsumer } from '../../state/perConsumer';
import { consumerOf } from '../../state/sessions';
import { standingOf, totalOwed } from '../../state/standing';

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

  server.get('/v1/consumers/account/deactivate/eligible', async request => {
    const owes = totalOwed(consumerOf(request)) > 0;
    return { eligible: !owes, nonZeroBalanceOrders: owes, pendingOrders: false };
  });
  server.put<{ Body: { deactivateReason: string } }>(
    '/v1/consumers/account/deactivate',
    async request => {
      const consumer = consumerOf(request);
      if (totalOwed(consumer) > 0) {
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
    const flyer = { memberId, surname, linkedAt: timeFromNow(0) };
    linkedFlyer(consumerOf(request)).flyer = flyer;
    return flyer;
  });
  server.delete(`${flyerUrl}/:memberId`, async (request, reply) => {
    linkedFlyer(consumerOf(request)).flyer = null;
    return reply.code(204).send();
  });
};
