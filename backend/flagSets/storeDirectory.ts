import type { FeatureSets } from './types';

export const storeDirectory: FeatureSets = {
  both: { 'recommended-stores': true },
  newest: {
    'navigation-v-3': true,
    'shop-recommended-categories': true,
    'search-bar-version': true,
    'shop-store-search-feed-api-rollout': true,
  },
  older: {},
};
