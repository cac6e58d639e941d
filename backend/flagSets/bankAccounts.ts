/*
 * Offers the bank account flags to askers in the US alone; everybody else gets none.
 */
import type { FeatureSets } from './types';

export const bankAccounts: FeatureSets = ({ country }) =>
  country === 'US'
    ? {
        both: { 'ach-eligibility-enabled': true },
        newest: { 'ach-experiment-copy': true, 'prompt-ach': true },
      }
    : {};
