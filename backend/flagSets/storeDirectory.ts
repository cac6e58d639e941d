import type { FeatureSets } from './types';

const RECOMMENDED: Partial<Record<string, string>> = {
  FR: 'Pour vous',
  IT: 'Consigliati',
  ES: 'Recomendados',
};

export const storeDirectory: FeatureSets = ({ country }) => ({
  both: { 'recommended-stores': { 'category-name': RECOMMENDED[country ?? ''] ?? 'Recommended' } },
  newest: {
    'navigation-v-3': true,
    'shop-recommended-categories': true,
    'search-bar-version': true,
    'shop-store-search-feed-api-rollout': true,
  },
  older: {},
});
