/*
 * Sets the flags for single-use cards. The merchants are worked out once, when the module loads.
 */
import { stores } from '../shop/stores';
import type { FeatureSets } from './types';

/** Partner offers follow on each shop's page of thanks. */
const merchants = stores
  .filter(({ isSingleUse }) => isSingleUse)
  .map(({ id }) => ({ storeId: String(id), regex: `/stores/${id}/thanks` }));

/**
 * A single-use store with id 12 is sent with the pattern "/stores/12/thanks".
 */
export const singleUseCard: FeatureSets = {
  both: {
    'ghost-card-stores': true,
    'post-checkout-ads-sup': { merchants, skipCardCheck: false },
  },
  newest: { 'ghost-card-update-using-adjust': true },
};
