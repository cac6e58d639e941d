import type { FastifyInstance } from 'fastify';

import { sendPage } from '../../pages';
import { findCheckout } from '../../state/checkouts';

const withParameter = (address: string, name: string, value: string) => {
  const url = new URL(address);
  // The page must not run what somebody hands in as an address.
  if (!/^https?:$/.test(url.protocol)) return '/';
  url.searchParams.set(name, value);
  return url.href;
};

/** Pages that the app shows in its web views: the web site, the checkout portal and the card's PIN. */
export const webPages = async (server: FastifyInstance) => {
  server.get('/shop/*', async (_request, reply) =>
    sendPage(reply, 'Lumora', 'This page belongs to the web site.'),
  );

  server.get<{ Querystring: { token: string } }>('/checkout-portal', async ({ query }, reply) => {
    const { confirmUrl, cancelUrl, ppaConfirmToken } = findCheckout(query.token);
    return sendPage(reply, 'Pay in four', 'You pay in four equal parts, two weeks apart.', [
      { text: 'Agree', url: withParameter(confirmUrl, 'ppaConfirmToken', ppaConfirmToken) },
      { text: 'Cancel', url: withParameter(cancelUrl, 'token', query.token) },
    ]);
  });

  server.get('/card-pin', async (_request, reply) =>
    sendPage(reply, 'Choose a PIN', 'The card issuer asks for it here.'),
  );
};
