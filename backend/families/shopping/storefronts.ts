import type { FastifyInstance, FastifyRequest } from 'fastify';

import { notFound } from '../../errors';
import { hostOf, logoOf, pictureOf, storePageOf, tileOf } from '../../links';
import { audienceOf } from '../../records/audience';
import { type Audience, productResource } from '../../records/directory';
import { APP_ONLY_CATEGORY_ID } from '../../shop/categories';
import { type Product, productsOfStore } from '../../shop/products';
import { storefronts as held } from '../../shop/storefronts';
import { findStore, stores } from '../../shop/stores';
import { inLanguage } from '../../shop/wording';
import { findById } from '../../state/consumers';
import { consumerOf } from '../../state/sessions';

const SUGGESTIONS = 5;

const productRecord = (product: Product, audience: Audience) => {
  const { id, type, attributes } = productResource(product, audience);
  return {
    id,
    type,
    name: attributes.name,
    mainImage: attributes.main_image_url,
    productUrl: attributes.link_to_merchant,
    price: attributes.price,
    priceFormatted: attributes.price_formatted,
    originalPrice: attributes.original_price,
    originalPriceFormatted: attributes.original_price_formatted,
    inStock: attributes.in_stock,
    updatedAt: attributes.updated_at,
    affiliateNetwork: null,
  };
};

/** The manager gets neither token nor locale: only the device's headers say who asks. */
const askerOf = (request: FastifyRequest) =>
  audienceOf(request, findById(String(request.headers['consumer-uuid']))?.preferredLocale);

export const storefronts = async (server: FastifyInstance) => {
  server.get('/storefronts/storefronts', async request => ({
    data: held.map(({ store: { id } }) => ({
      id,
      bannerImageUrl: tileOf({ id }, hostOf(request)),
    })),
  }));
  server.get<{ Params: { id: string } }>('/storefronts/stores/:id/storefront', async request => {
    const storefront = held.find(({ store }) => String(store.id) === request.params.id);
    if (!storefront) throw notFound('storefront');
    const { store, description, parent } = storefront;
    const audience = askerOf(request);
    const { host, locale } = audience;
    const data = {
      bannerImageUrl: pictureOf(store.id, 'wide', host),
      logoUrl: logoOf(store, host),
      description: inLanguage(description, locale),
      status: 'published',
      collections: parent.children.map(({ id, slug, wording, products }) => ({
        id,
        name: inLanguage(wording, locale),
        slug,
        itemsCount: products.length,
        status: 'published',
        url: storePageOf(store, host, locale),
        products: products.map(product => productRecord(product, audience)),
      })),
    };
    return { data };
  });
};

/** What the mobile API proxy recommends to one consumer. */
export const recommendations = async (server: FastifyInstance) => {
  server.get<{ Querystring: { storeId: string } }>(
    '/recommendation/v1/consumers/recommended_products_by_store',
    async request => {
      const { number, preferredLocale } = consumerOf(request);
      const store = findStore(request.query.storeId);
      const first = 4 + (number % SUGGESTIONS);
      const picked = store ? productsOfStore(store).slice(first, first + SUGGESTIONS) : [];
      const audience = audienceOf(request, preferredLocale);
      return { data: picked.map(product => productRecord(product, audience)) };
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
