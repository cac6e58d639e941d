/*
 * The in-store carousels, filter and services are in the newest set; only the merchant details are
 * in both.
 */
import type { FeatureSets } from './types';

export const merchants: FeatureSets = {
  both: { 'in-store-merchant-google-details': true },
  newest: {
    'in-store-change-carousels': true,
    'in-store-recommendation-carousel': true,
    'in-store-category-carousels': true,
    'in-store-category-distance-filter': true,
    'in-store-services': true,
    'in-store-services-profile': true,
  },
};
