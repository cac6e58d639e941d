/*
 * Sets the store directory's flags, the same for everybody but for one translated name.
 */
import { inLanguage, type Wording } from '../shop/wording';
import type { FeatureSets } from './types';

/**
 * The order is English, French, Italian, Spanish, which inLanguage picks from by locale.
 */
const RECOMMENDED: Wording = ['Recommended', 'Recommandations', 'Consigliati', 'Recomendadas'];

export const storeDirectory: FeatureSets = ({ locale }) => ({
  both: { 'recommended-stores': { 'category-name': inLanguage(RECOMMENDED, locale) } },
  newest: {
    'navigation-v-3': true,
    'shop-recommended-categories': true,
    'search-bar-version': true,
    'shop-store-search-feed-api-rollout': true,
  },
});
