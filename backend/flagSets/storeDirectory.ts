import type { FeatureSets } from './types';

const RECOMMENDED: Partial<Record<string, string>> = {
  CA: 'Recommandations',
  FR: 'Recommandations',
  IT: 'Consigliati',
  ES: 'Recomendadas',
};

export const storeDirectory: FeatureSets = ({ country }) => ({
  both: { 'recommended-stores': { 'category-name': RECOMMENDED[country ?? ''] ?? 'Recommended' } },
  newest: {
    'navigation-v-3': true,
    'shop-recommended-categories': true,
    'search-bar-version': true,
    'shop-store-search-feed-api-rollout': true,
  },
});
