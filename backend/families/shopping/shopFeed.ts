import type { FastifyInstance, FastifyRequest } from 'fastify';

import { logoOf, photoOf } from '../../links';
import { audienceOf } from '../../records/audience';
import { productsOf } from '../../records/collections';
import { formatPrice, storeResource, type Audience } from '../../records/directory';
import { findCategory, storesOf, type Category } from '../../state/categories';
import type { Product } from '../../state/products';
import { consumerOf } from '../../state/sessions';
import type { Store } from '../../state/stores';
import { searchProducts } from './directoryProducts';
import { searchStores } from './directoryStores';

const ROWS = ['app-only', 'women', 'home', 'tech', 'sport', 'kids', 'beauty'];
const COLLECTIONS = ['dresses', 'home'];

const feedStore = (store: Store, audience: Audience) => {
  const { attributes } = storeResource(store, audience);
  return {
    id: String(store.id),
    url: attributes.shop_url,
    name: store.name,
    isSingleUseCardStore: attributes.single_use_payment,
    resources: {
      logoUrl: attributes.new_logo_url,
      imageUrl: attributes.main_image_url,
      bannerImageUrl: attributes.banner_image_url,
    },
    merchant: { id: String(store.merchantId) },
    ...(store.hasLocations && {
      inStore: { isInStoreOnly: attributes.in_store_only, isSelectLocationsOnly: false },
    }),
    ...(store.offer && {
      offer: {
        text: attributes.offer_text,
        url: attributes.offer_url,
        teaser: attributes.offer_teaser,
        terms: attributes.offer_terms,
        ctaTitle: attributes.offer_cta_title,
        affiliateNetwork: null,
        startsAt: attributes.offer_starts_at,
        endsAt: attributes.offer_ends_at,
        isActive: true,
        isSponsored: false,
        isInStore: attributes.offer_in_store,
        isOnline: attributes.offer_online,
        couponCode: '',
        minimumPurchaseThreshold: 0,
      },
    }),
  };
};

const storeRow = (category: Category, audience: Audience) => ({
  component: 'CategoryStoresCarousel',
  data: {
    category: {
      id: String(category.id),
      name: category.name,
      slug: category.slug,
      isHighlighted: Boolean(category.isHighlighted),
      resources: {
        storesUrl: `${audience.host}/directory/v1/categories/${category.slug}/stores_personalized?locale=${audience.locale}`,
      },
      stores: storesOf(category).map(store => feedStore(store, audience)),
    },
  },
});

const feedProduct = (product: Product, audience: Audience) => ({
  id: product.id,
  name: product.name,
  url: `${audience.host}/shop/products/${product.id}`,
  price: formatPrice(product.price, audience),
  sale: product.originalPrice && {
    percentOff: `${Math.round((1 - product.price / product.originalPrice) * 100)}%`,
    originalPrice: formatPrice(product.originalPrice, audience),
  },
  resources: { imageUrl: photoOf(product.id, audience.host) },
  merchant: {
    id: String(product.store.merchantId),
    name: product.store.name,
    logoUrl: logoOf(product.store, audience.host),
    isSingleUsePayment: Boolean(product.store.isSingleUse),
    affiliateNetwork: null,
  },
  store: { id: String(product.store.id), name: product.store.name },
});

const productRow = (category: Category, audience: Audience) => ({
  component: 'ProductCollectionCarousel',
  data: {
    productCollection: {
      id: `collection-${category.id}`,
      name: category.name,
      slug: category.slug,
      priceRange: '',
      totalProductCount: productsOf(category).length,
      lastUpdated: null,
      source: 'curated',
      position: category.id,
      products: productsOf(category).map(product => feedProduct(product, audience)),
    },
  },
});

const find = (slug: string) => findCategory(slug)!;

const feed = (audience: Audience, ownSections: string[]) => {
  const rows = ROWS.map(slug => storeRow(find(slug), audience));
  return {
    feed: [
      ...ownSections.map(component => ({ component })),
      ...rows.slice(0, 3),
      { component: 'PromoEvents' },
      ...COLLECTIONS.map(slug => productRow(find(slug), audience)),
      ...rows.slice(3),
    ],
  };
};

interface ByLocale {
  Params: { locale: string };
}

/** The shop's home feed and its searches. Only a consumer's own feed needs a token. */
export const shopFeed = async (server: FastifyInstance) => {
  const audienceFor = (request: FastifyRequest<ByLocale>) =>
    audienceOf(request, request.params.locale);

  server.get<ByLocale>('/feed/:locale/v1/feed', async request =>
    feed(audienceFor(request), ['WhatIsLumora', 'CategoryChipsMenu']),
  );
  server.get<ByLocale>('/feed/:locale/v1/feed/personalized', async request => {
    consumerOf(request);
    return feed(audienceFor(request), [
      'CategoryChipsMenu',
      'LoyaltyOffersContainer',
      'RecommendedStores',
      'StorefrontEntry',
    ]);
  });
  server.post<ByLocale>('/feed/:locale/v1/product/search', async request =>
    searchProducts(request, request.params.locale),
  );
  server.get<ByLocale>('/feed/:locale/stores/search', async request =>
    searchStores(request, request.params.locale),
  );
};
