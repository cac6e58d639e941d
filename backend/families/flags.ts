import type { FastifyInstance } from 'fastify';

/** What the flag service switches on top of the app's own defaults. */
const FLAGS: Record<string, Record<string, unknown>> = {
  'notifications-inbox': { enabled: true },
  'screen-analytics-logging': { enabled: true },
};

export const flags = async (server: FastifyInstance) => {
  server.get('/flags', async () => FLAGS);
};
