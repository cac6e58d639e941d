import type { FastifyInstance } from 'fastify';

import { inboxMessagesOf } from '../../records/inboxMessages';
import type { Consumer } from '../../state/consumers';
import { timeFromNow } from '../../state/dates';
import { perConsumer } from '../../state/perConsumer';
import { consumerOf } from '../../state/sessions';

/** Who has bought before has read all but the last day's messages. */
const marksOf = perConsumer(({ hasHistory }) => ({
  offeredAt: timeFromNow(hasHistory ? -0.3 : 0),
  readUntil: hasHistory ? timeFromNow(-1) : '',
  deleted: new Set<string>(),
}));

export const inboxOf = (consumer: Consumer) => {
  const { offeredAt, readUntil, deleted } = marksOf(consumer);
  return inboxMessagesOf(consumer, offeredAt)
    .filter(({ id }) => !deleted.has(String(id)))
    .map(message => ({
      ...message,
      status: message.createTime > readUntil ? 'UNREAD' : 'READ',
      createTime: message.createTime.replace(/\.\d+Z$/, ''),
    }));
};

export const inbox = async (server: FastifyInstance) => {
  server.get<{ Querystring: { offset?: string; limit?: string } }>(
    '/v1/inbox/messages',
    async request => {
      const from = Number(request.query.offset ?? 0);
      const to = from + Number(request.query.limit ?? 20);
      return { messages: inboxOf(consumerOf(request)).slice(from, to), offset: to };
    },
  );

  server.get('/v1/inbox/messages/unreadCount', async request => ({
    count: inboxOf(consumerOf(request)).filter(({ status }) => status === 'UNREAD').length,
  }));

  server.put('/v1/inbox/messages/readAll', async (request, reply) => {
    marksOf(consumerOf(request)).readUntil = timeFromNow(0);
    return reply.code(204).send();
  });

  server.delete<{ Body: { ids: (number | string)[] } }>(
    '/v1/inbox/messages',
    async (request, reply) => {
      const { deleted } = marksOf(consumerOf(request));
      request.body.ids.forEach(id => deleted.add(String(id)));
      return reply.code(204).send();
    },
  );
};
