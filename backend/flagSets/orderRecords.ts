import { stores } from '../shop/stores';
import type { FeatureSets } from './types';

/** Shops paid with a single-use card list its transactions, and take two days to settle an order. */
const configs = Object.fromEntries(
  stores
    .filter(({ isSingleUse }) => isSingleUse)
    .map(({ merchantId }) => [
      merchantId,
      { loadOrderDetails: true, finalizedOrderDelayHours: 48 },
    ]),
);

export const orderRecords: FeatureSets = {
  both: {
    'orphaned-refunds': { logAmplitudeEvent: true },
    'order-refund-advice': true,
    'ghost-card-merchant-configs': { configs },
  },
};
