import type { FastifyInstance } from 'fastify';

const ROWS = 6;

/** Ends the shop's feed below the first screen, as long as it isn't to be whole. */
export const cutFeed = (server: FastifyInstance) => {
  const choice = { isWhole: true };
  server.addHook('preSerialization', async (request, _reply, answer) => {
    if (choice.isWhole || !request.url.includes('/v1/feed')) return answer;
    const { feed } = answer as { feed: object[] };
    return { feed: feed.slice(0, ROWS) };
  });
  return choice;
};
