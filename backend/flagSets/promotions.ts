/*
 * Gives signed-in consumers the promotion flags, in both sets, and guests none. The referral terms
 * travel as values of their flag.
 */
import type { FeatureSets } from './types';

export const promotions: FeatureSets = ({ anonymous }) =>
  anonymous
    ? {}
    : {
        both: {
          'promo-wallet': true,
          'in-store-promo': true,
          'refer-a-friend': true,
          'f2f-v2-promo': {
            friend_condition: 50,
            friend_promo: 10,
            advocate_condition: 50,
            advocate_promo: 10,
            indate: 90,
            limit: 5,
          },
        },
      };
