/*
 * Sets the flags for searching and showing products. Nearly all are the same for every asker; only
 * sponsored product searches depend on the country.
 */
import type { FeatureSets } from './types';

/** The outside product catalog speaks English and names its prices in dollars. */
const CATALOG_COUNTRIES = new Set(['US', 'AU', 'NZ']);

/**
 * A record counts as on unless it says otherwise, so enabled is written out here: GB gets false,
 * though searchLimit is still sent.
 */
export const products: FeatureSets = ({ country }) => ({
  both: {
    'shop-search-redesign': { productSearchEnabled: true },
    'shop-products-use-product-search': true,
    'shop-products-on-browse-filter': true,
    'shop-recently-viewed-items': true,
    'shop-sponsored-searches': true,
    'shop-sponsored-searches-affiliate-api': true,
    'shop-sponsored-product-searches': {
      enabled: CATALOG_COUNTRIES.has(country ?? ''),
      searchLimit: 4,
    },
  },
  newest: {
    'shop-product-tile-design-v3': true,
    'shop-product-display-sale-percent': true,
    'shop-product-collection-updated-tag': true,
    'shop-product-search-feed-api-rollout': true,
    'sponsored-bidding-search-enable': true,
  },
});
