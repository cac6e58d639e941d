import type { FastifyInstance } from 'fastify';

import { hostOf } from '../../links';
import { sendPage } from '../../pages';
import { findCheckout } from '../../state/checkouts';
import { findProduct, products } from '../../state/products';
import { findStore } from '../../state/stores';

const withParameter = (address: string, name: string, value: string) => {
  const url = new URL(address);
  // The page must not run what somebody hands in as an address.
  if (!/^https?:$/.test(url.protocol)) return '/';
  url.searchParams.set(name, value);
  return url.href;
};

/** Pages that the app shows in its web views: shops, the checkout portal and the card's PIN. */
export const webPages = async (server: FastifyInstance) => {
  server.get<{ Params: { id: string } }>('/shop/stores/:id', async (request, reply) => {
    const store = findStore(request.params.id);
    return sendPage(
      reply,
      store?.name ?? 'Shop',
      'Welcome to our shop.',
      products
        .filter(product => product.store === store)
        .map(({ id, name }) => ({ text: name, url: `${hostOf(request)}/shop/products/${id}` })),
    );
  });
  server.get<{ Params: { id: string } }>('/shop/products/:id', async ({ params }, reply) => {
    const product = findProduct(params.id);
    const price = product ? (product.price / 100).toFixed(2) : '';
    return sendPage(reply, product?.name ?? 'Sold out', price);
  });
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
