import type { FastifyInstance } from 'fastify';

type Flags = Record<string, Record<string, unknown>>;

/** What the flag service switches on top of the app's own defaults. */
const FOR_EVERYBODY: Flags = { 'screen-analytics-logging': { enabled: true } };
const FOR_CONSUMERS: Flags = {
  'notifications-inbox': { enabled: true },
  'my-lumora-tab': { enabled: true },
};

export const flags = async (server: FastifyInstance) => {
  server.post<{ Body: { anonymous?: boolean } }>('/flags', async ({ body }) =>
    body.anonymous ? FOR_EVERYBODY : { ...FOR_EVERYBODY, ...FOR_CONSUMERS },
  );
};
