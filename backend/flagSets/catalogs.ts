import type { FeatureSets } from './types';

/** In the older set only these have a products tab; the others have the bar of chips. */
const WITH_PRODUCTS = ['women', 'home', 'beauty'];

export const catalogs: FeatureSets = {
  both: { 'shop-directory-in-store': true, 'merchants-affiliate-disclaimer': true },
  newest: {
    'shop-products-dynamic-render': true,
    'shop-reducer-deeplink': true,
    'ghost-card-store-grid-redesign': true,
  },
  older: {
    'shop-products-on-browse': {
      activeCategories: WITH_PRODUCTS.map(categorySlug => ({ categorySlug, locale: 'en' })),
    },
  },
};
