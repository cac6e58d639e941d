/*
 * Sets the service card's flags for every asker. The trials, which come on top of the newest set,
 * switch one of its flags off again.
 */
import type { FeatureSets } from './types';

export const serviceCard: FeatureSets = {
  both: {
    'lumora-card': { logAmplitudeEvent: true },
    'lumora-card-on-foreground': true,
    'samsung-pay': true,
  },
  newest: { 'in-store-search-results-show-products': true, 'enable-card-cache': true },
  trials: {
    'direct-to-wallet': true,
    'flex-ui-redesign': true,
    // The search for services lists stores alone.
    'in-store-search-results-show-products': { enabled: false },
    'in-store-services-search': true,
  },
};
