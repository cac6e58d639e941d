import type { FeatureSets } from './types';

export const CASHBACK_COUNTRIES = ['AU', 'CA', 'US'];

export const cashback: FeatureSets = ({ country }) => {
  if (!CASHBACK_COUNTRIES.includes(country ?? '')) return {};
  return {
    both: { 'card-linked-offers': true },
    // Without it, offers are for members alone.
    newest: { 'cashback-general-availability': true },
  };
};
