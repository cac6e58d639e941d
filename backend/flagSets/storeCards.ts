/*
 * Store tile and offer flags for every asker; the older set adds nothing.
 */
import type { FeatureSets } from './types';

export const storeCards: FeatureSets = {
  both: { 'shop-in-store-only-tile': true, 'offer-terms-extra-text': true },
  newest: { 'storecard-redesign-v2': true, 'affiliate-offer-bottom-sheet-redesign': true },
  older: {},
};
