import type { FeatureSets } from './types';

/** The consent is being rolled out: one consumer is asked for it. */
export const creditLimit: FeatureSets = ({ email }) =>
  email === 'upgrade@mail.test'
    ? { both: { 'credit-check-consent': true, 'credit-check-multivariate-copy': { group: '1' } } }
    : {};
