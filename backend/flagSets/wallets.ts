/*
 * Sets the wallet flags for every asker: four in both sets, and two more in the newest.
 */
import type { FeatureSets } from './types';

export const wallets: FeatureSets = {
  both: {
    'apple-pay-servicing': true,
    'apple-pay-standard': true,
    'apple-pay-pay-now': true,
    'remove-tin-dle-payment-enable': true,
  },
  newest: {
    'apple-pay-world-pay': { logAmplitudeEvent: true },
    'allow-tin-dle-in-store': true,
  },
};
