import type { FastifyInstance } from 'fastify';

import { inboxSeedsFor } from '../../state/account/inboxSeeds';
import type { Consumer } from '../../state/consumers';
import { perConsumer } from '../../state/perConsumer';
import { consumerOf } from '../../state/sessions';

const SEEDED_MESSAGES = 45;
const HOUR = 3_600_000;

interface Message {
  id: number;
  status: 'UNREAD' | 'READ';
  createTime: string;
}

const seedInbox = (consumer: Consumer): Message[] => {
  const seeds = inboxSeedsFor(consumer);
  return Array.from({ length: consumer.hasHistory ? SEEDED_MESSAGES : 1 }, (_, index) => ({
    ...seeds[index % seeds.length],
    id: index + 1,
    status: index < 3 ? 'UNREAD' : 'READ',
    createTime: new Date(Date.now() - index * 7 * HOUR).toISOString().replace(/\.\d+Z$/, ''),
  }));
};

const inboxOf = perConsumer(consumer => ({ messages: seedInbox(consumer) }));

export const inbox = async (server: FastifyInstance) => {
  server.get<{ Querystring: { offset?: string; limit?: string } }>(
    '/v1/inbox/messages',
    async request => {
      const from = Number(request.query.offset ?? 0);
      const to = from + Number(request.query.limit ?? 20);
      return { messages: inboxOf(consumerOf(request)).messages.slice(from, to), offset: to };
    },
  );

  server.get('/v1/inbox/messages/unreadCount', async request => ({
    count: inboxOf(consumerOf(request)).messages.filter(({ status }) => status === 'UNREAD').length,
  }));

  server.put('/v1/inbox/messages/readAll', async (request, reply) => {
    inboxOf(consumerOf(request)).messages.forEach(message => {
      message.status = 'READ';
    });
    return reply.code(204).send();
  });

  server.delete<{ Body: { ids: (number | string)[] } }>(
    '/v1/inbox/messages',
    async (request, reply) => {
      const held = inboxOf(consumerOf(request));
      const ids = request.body.ids.map(Number);
      held.messages = held.messages.filter(({ id }) => !ids.includes(id));
      return reply.code(204).send();
    },
  );
};
