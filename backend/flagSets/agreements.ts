import type { FeatureSets } from './types';

export const agreements: FeatureSets = {
  both: {
    'paylater-consumer-enable-reference-transaction': true,
    'check-for-dss-bin': true,
  },
};
