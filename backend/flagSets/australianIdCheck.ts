/*
 * Sends the same Australian ID flags to every asker, whatever the country.
 */
import type { FeatureSets } from './types';

export const australianIdCheck: FeatureSets = {
  both: {
    'au-id-editing': true,
    'au-id-dl-card-number': {
      dlCardNumberSupportedStateList: ['NSW', 'SA', 'TAS', 'WA', 'ACT', 'NT'],
    },
  },
};
