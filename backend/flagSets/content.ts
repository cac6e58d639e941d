import type { FeatureSets } from './types';

const RECOMMENDED: Partial<Record<string, string>> = {
  CA: 'Recommandations',
  FR: 'Recommandations',
  IT: 'Consigliati',
  ES: 'Recomendadas',
};

export const content: FeatureSets = ({ country }) => ({
  both: {
    'builder-native-landing-pages': true,
    // The row's title is the flag's to give.
    'recommended-stores': { 'category-name': RECOMMENDED[country ?? ''] ?? 'Recommended' },
  },
  newest: { 'banner-carousel-v2': true, 'auto-scroll-banner-carousels': true },
});
