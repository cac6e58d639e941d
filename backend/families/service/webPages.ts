import type { FastifyInstance } from 'fastify';

import { sendPage } from '../../pages';

/** Pages that the app shows in its web views: the web site and the card's PIN. */
export const webPages = async (server: FastifyInstance) => {
  server.get('/shop/*', async (_request, reply) =>
    sendPage(reply, 'Lumora', 'This page belongs to the web site.'),
  );

  server.get('/card-pin', async (_request, reply) =>
    sendPage(reply, 'Choose a PIN', 'The card issuer asks for it here.'),
  );
};
