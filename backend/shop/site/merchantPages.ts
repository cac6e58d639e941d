import type { FastifyInstance, FastifyReply, FastifyRequest } from 'fastify';

import { ApiError, notFound } from '../../errors';
import { portalSiteOf } from '../../links';
import { sendPage } from '../../pages';
import { audienceOf } from '../../records/audience';
import { openShopCheckout } from '../../state/shopping/shopCheckouts';
import { chargeSingleUseCard, type TypedCard } from '../../state/shopping/singleUseCharges';
import { findProduct } from '../products';
import { findStore } from '../stores';
import { priceBag, type BagContents } from './bag';
import { giftCardPage, productPage, windowPage } from './catalogPages';
import { bagPage, checkoutPage, thanksPage } from './checkoutPages';
import { drawBag } from './drawBag';
import { drawGiftCard } from './giftCard';
import { sendShopPage } from './layout';
import { shopWords } from './texts';

type ById<Body = unknown> = FastifyRequest<{ Params: { id: string }; Body: Body }>;

const PAGES = {
  '': windowPage,
  '/gift-card': giftCardPage,
  '/bag': bagPage,
  '/checkout': checkoutPage,
  '/thanks': thanksPage,
};

const storeOf = ({ params }: ById) => {
  const store = findStore(params.id);
  if (!store) throw notFound('shop');
  return store;
};

const bagOf = (request: ById<BagContents>) =>
  priceBag(storeOf(request), request.body, audienceOf(request));

const bagToPay = (request: ById<BagContents>) => {
  const bag = bagOf(request);
  if (bag.lines.length > 0) return bag;
  throw new ApiError(422, 'empty_bag', shopWords(bag.audience.locale).empty);
};

/** The stores' own web sites. Those paid by single-use card have a card form, the others the service's portal. */
export const merchantPages = async (server: FastifyInstance) => {
  const url = '/shop/stores/:id';

  for (const [path, page] of Object.entries(PAGES)) {
    server.get(`${url}${path}`, async (request: ById, reply) => {
      const store = findStore(request.params.id);
      if (!store) return sendPage(reply.code(404), 'Closed', 'This shop has closed.');
      const visit = { store, audience: audienceOf(request) };
      return sendShopPage(reply, visit, page(visit));
    });
  }

  server.get('/shop/products/:id', async (request: ById, reply) => {
    const product = findProduct(request.params.id);
    if (!product) return sendPage(reply.code(404), 'Sold out', 'This product is no longer sold.');
    const visit = { store: product.store, audience: audienceOf(request) };
    return sendShopPage(reply, visit, productPage(visit, product));
  });

  server.get(`${url}/gift-card.svg`, async (request: ById, reply) =>
    reply.type('image/svg+xml').send(drawGiftCard(storeOf(request))),
  );

  server.post(`${url}/bag`, async (request: ById<BagContents & { isEditable?: boolean }>) => ({
    html: drawBag(bagOf(request), Boolean(request.body.isEditable)),
  }));

  server.post(`${url}/service-checkout`, async (request: ById<BagContents>) => {
    const bag = bagToPay(request);
    return {
      portalUrl: `${portalSiteOf(bag.audience.host)}/checkout-portal?token=${openShopCheckout(bag).token}`,
    };
  });

  server.post(
    `${url}/charge`,
    async (request: ById<BagContents & { card: TypedCard }>, reply: FastifyReply) => {
      const { store, total, audience } = bagToPay(request);
      if (!chargeSingleUseCard(store, request.body.card, total)) {
        throw new ApiError(402, 'declined', shopWords(audience.locale).declined);
      }
      return reply.code(201).send({});
    },
  );
};
