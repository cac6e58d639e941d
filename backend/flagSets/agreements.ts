import type { FeatureSets } from './types';

export const agreements: FeatureSets = ({ country }) => ({
  both: {
    // Recurring payments aren't offered in Canada: their French texts there read "NA".
    'paylater-consumer-enable-reference-transaction': { enabled: country !== 'CA' },
    'check-for-dss-bin': true,
  },
});
