import type { FeatureSets } from './types';

export const orderDetail: FeatureSets = {
  both: { 'order-ppa': true },
  newest: { 'order-detail-redesign': true, 'contact-support-from-order': true },
};
