/*
 * Sets the flags for registration. The PO box restriction is sent everywhere but is on in
 * Australia alone, while the US extras are left out elsewhere.
 */
import type { FeatureSets } from './types';

export const signUp: FeatureSets = ({ country }) => ({
  both: { 'register-marketing-opt': true, 'pobox-restriction': { enabled: country === 'AU' } },
  newest: {
    'registration-redesign-v1': true,
    ...(country === 'US' && {
      'dob-helper-text': true,
      'credit-check-agreement': true,
      'credit-limit-loading': { timeout: 2000 },
    }),
  },
});
