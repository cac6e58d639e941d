/*
 * Gives every asker the same order list flags in both sets.
 */
import type { FeatureSets } from './types';

export const orderLists: FeatureSets = {
  both: {
    'options-change-payment-date': true,
    'otb-limit-transparency': true,
    'available-to-spend': { logAmplitudeEvent: true },
  },
};
