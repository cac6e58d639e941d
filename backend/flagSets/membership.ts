import type { FeatureSets } from './types';

const MARKETS = ['US', 'AU'];

/** In the older set only who was invited, or has joined, sees the membership. */
export const membership: FeatureSets = ({ anonymous, country }) =>
  anonymous || !MARKETS.includes(country ?? '')
    ? {}
    : {
        both: { 'membership-my-lumora-sign-up': true, 'in-store-membership-signup': true },
        newest: { 'membership-enabled': true },
        older: { 'membership-waitlist': true },
      };
