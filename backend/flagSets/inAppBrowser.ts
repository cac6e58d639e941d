/*
 * Sets the in-app browser's flags for every asker. Records such as the one with logAmplitudeEvent
 * count as on and carry a value besides.
 */
import type { FeatureSets } from './types';

export const inAppBrowser: FeatureSets = {
  both: {
    'in-app-browser': { logAmplitudeEvent: true },
    'in-app-browser-navigate-events': true,
    'shop-favorites-in-app-browser': true,
    'skip-login-in-app-browser': true,
    'pass-checkout-token-to-iframe': true,
  },
  newest: {
    'otb-in-app-browser': true,
    'in-store-locations-browser-distance': { showInStoreLabel: true, showDistanceLabel: true },
  },
};
