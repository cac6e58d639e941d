/*
 * All the shop feed's flags are in the newest set; the older gets none.
 */
import type { FeatureSets } from './types';

export const shopFeed: FeatureSets = {
  newest: {
    'shop-feed-for-auth': true,
    'shop-feed-ad-unit': true,
    'shop-feed-api-product-collection': true,
    'ghost-card-carousel-redesign': true,
  },
};
