/*
 * The redesign for custom payments is on in the newest set alone.
 */
import type { FeatureSets } from './types';

export const orderAmounts: FeatureSets = {
  newest: { 'custom-payment-redesign': true },
};
