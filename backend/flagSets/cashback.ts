import type { FeatureSets } from './types';

const COUNTRIES = ['AU', 'CA', 'US'];

export const cashback: FeatureSets = ({ country }) => {
  if (!COUNTRIES.includes(country ?? '')) return {};
  return {
    both: { 'card-linked-offers': true },
    // Without it, offers are for members alone.
    newest: { 'cashback-general-availability': true },
  };
};
