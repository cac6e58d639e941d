import type { FeatureSets } from './types';

/** In the older set only these have a products tab; the others have the bar of chips. */
const WITH_PRODUCTS = ['women', 'home', 'beauty'];

export const catalogs: FeatureSets = {
  both: { 'merchants-affiliate-disclaimer': true },
  newest: {
    'shop-products-dynamic-render': true,
    'shop-reducer-deeplink': true,
    'ghost-card-store-grid-redesign': true,
  },
  older: {
    // The badge belongs to the recommended collections, which only the older list draws.
    'shop-product-collection-updated-tag': true,
    'shop-products-on-browse': {
      activeCategories: WITH_PRODUCTS.map(categorySlug => ({ categorySlug, locale: 'en' })),
    },
  },
};
