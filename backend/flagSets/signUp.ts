import type { FeatureSets } from './types';

export const signUp: FeatureSets = ({ country }) => ({
  newest: {
    'registration-redesign-v1': true,
    ...(country === 'US' && {
      'credit-check-agreement': true,
      'credit-limit-loading': { timeout: 2000 },
    }),
  },
});
