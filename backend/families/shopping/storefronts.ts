import type { FastifyInstance, FastifyRequest } from 'fastify';

import { notFound } from '../../errors';
import { hostOf, logoOf, photoOf } from '../../links';
import { APP_ONLY_CATEGORY_ID } from '../../state/categories';
import { products, type Product } from '../../state/products';
import { consumerOf } from '../../state/sessions';
import { findStore, stores, type Store } from '../../state/stores';

/** These shops have a page of their own in the app. */
const withStorefront = stores.slice(0, 4);

const productRecord = ({ id, name, price, originalPrice }: Product, host: string) => ({
  id,
  type: 'products',
  name,
  mainImage: photoOf(id, host),
  productUrl: `${host}/shop/products/${id}`,
  price: (price / 100).toFixed(2),
  priceFormatted: `$${(price / 100).toFixed(2)}`,
  originalPrice: originalPrice && (originalPrice / 100).toFixed(2),
  originalPriceFormatted: originalPrice && `$${(originalPrice / 100).toFixed(2)}`,
  inStock: true,
  updatedAt: '2026-01-01T00:00:00.000Z',
  affiliateNetwork: null,
});

const productsOf = (store: Store | undefined, request: FastifyRequest) =>
  products
    .filter(product => product.store === store)
    .map(product => productRecord(product, hostOf(request)));

export const storefronts = async (server: FastifyInstance) => {
  server.get('/storefronts/storefronts', async request => ({
    data: withStorefront.map(({ id }) => ({ id, bannerImageUrl: photoOf(id, hostOf(request)) })),
  }));
  server.get<{ Params: { id: string } }>('/storefronts/stores/:id/storefront', async request => {
    const store = findStore(request.params.id);
    if (!store || !withStorefront.includes(store)) throw notFound('storefront');
    const held = productsOf(store, request);
    const data = {
      bannerImageUrl: photoOf(store.id, hostOf(request)),
      logoUrl: logoOf(store, hostOf(request)),
      description: `${store.name} chose these for you.`,
      status: 'published',
      collections: [
        {
          id: `${store.id}-new`,
          name: 'New in',
          slug: 'new-in',
          itemsCount: held.length,
          status: 'published',
          url: `${hostOf(request)}/shop/stores/${store.id}`,
          products: held,
        },
      ],
    };
    return { data };
  });
};

/** What the mobile API proxy recommends to one consumer. */
export const recommendations = async (server: FastifyInstance) => {
  server.get<{ Querystring: { storeId: string } }>(
    '/recommendation/v1/consumers/recommended_products_by_store',
    async request => {
      consumerOf(request);
      return { data: productsOf(findStore(request.query.storeId), request) };
    },
  );
  server.get('/recommendation/v1/consumers/recommended_stores_within_category', async request => {
    consumerOf(request);
    const appOnly = stores.filter(({ isSingleUse }) => isSingleUse);
    return {
      data: [
        { id: APP_ONLY_CATEGORY_ID, stores: appOnly.map(({ id }) => ({ type: 'store', id })) },
      ],
    };
  });
};
