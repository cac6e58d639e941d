/*
 * Keeps a message inbox for each consumer, filled with made-up messages when it is first needed.
 * Reading, counting, marking and deleting all work on that same held inbox, so a change shows in
 * the next call. The list runs from newest to oldest, and pages are plain slices of it.
 */
import type { FastifyInstance } from 'fastify';

import { perConsumer } from '../state/perConsumer';
import { consumerOf } from '../state/sessions';

const SEEDED_MESSAGES = 45;
/**
 * In milliseconds, to fit Date.now().
 */
const HOUR = 3_600_000;

const SEEDS = [
  {
    type: 'SERVICING',
    title: 'Your next payment is due soon',
    content: 'We take it from your card on Friday. You can pay early whenever it suits you.',
    cta: { text: 'See your order', url: 'https://lumora.example/en-US/orders' },
  },
  {
    type: 'PROMOTION_MARKETING',
    title: 'Spring is here',
    content: 'Garden shops have new offers this week.',
    cta: { text: 'Have a look', url: 'https://lumora.example/en-US/stores' },
  },
  {
    type: 'SERVICING',
    title: 'Your refund is on its way',
    content: 'The shop has sent your money back. It reaches your card within five working days.',
  },
];

interface Message {
  id: number;
  status: 'UNREAD' | 'READ';
  createTime: string;
}

/**
 * Repeats the three seeds 15 times over, with ids from 1 to 45 and seven hours between messages:
 * id 3 is 14 hours old, id 45 is 308. The first three are unread. Each message is a new object, so
 * marking it read doesn't touch the seeds. The time loses its milliseconds and its Z:
 * '2030-04-01T08:00:00.000Z' becomes '2030-04-01T08:00:00'.
 */
const seedInbox = (): Message[] =>
  Array.from({ length: SEEDED_MESSAGES }, (_, index) => ({
    ...SEEDS[index % SEEDS.length],
    id: index + 1,
    status: index < 3 ? 'UNREAD' : 'READ',
    createTime: new Date(Date.now() - index * 7 * HOUR).toISOString().replace(/\.\d+Z$/, ''),
  }));

/**
 * The list sits inside an object so that a deletion can put a new list in its place.
 */
const inboxOf = perConsumer(() => ({ messages: seedInbox() }));

export const inbox = async (server: FastifyInstance) => {
  server.get<{ Querystring: { offset?: string; limit?: string } }>(
    '/v1/inbox/messages',
    async request => {
      const from = Number(request.query.offset ?? 0);
      const to = from + Number(request.query.limit ?? 20);
      // The offset sent back is where the next page starts, even past the end: offset 40 with
      // limit 20 gives the last five messages and offset 60.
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
      // Ids may come as text, and includes compares strictly, so '7' has to become 7 first. Ids
      // that aren't in the inbox are ignored.
      const ids = request.body.ids.map(Number);
      held.messages = held.messages.filter(({ id }) => !ids.includes(id));
      return reply.code(204).send();
    },
  );
};
