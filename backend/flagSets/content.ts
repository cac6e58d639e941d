/*
 * Landing pages are on in both sets, the carousel changes in the newest.
 */
import type { FeatureSets } from './types';

export const content: FeatureSets = {
  both: {
    'builder-native-landing-pages': true,
  },
  newest: { 'banner-carousel-v2': true, 'auto-scroll-banner-carousels': true },
};
