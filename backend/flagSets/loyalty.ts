/*
 * Chooses the loyalty flags by whether somebody is signed in. A guest gets the one flag that shows
 * the tab, in both sets; a consumer gets the offers, gift cards and notices too, and a longer list
 * in the newest. The promo banner is the one value that depends on the country and on this
 * back-end's address.
 */
import type { Asker, Sets } from './types';

/**
 * Countries listed here have their own site for the banner's link. Any other falls back to the
 * second site, with the English locale built from its code, so US gives "en-US".
 */
const SITES: Record<string, string> = {
  GB: 'https://varnel.example/en-GB',
  FR: 'https://varnel.example/fr-FR',
  IT: 'https://varnel.example/it-IT',
  ES: 'https://varnel.example/es-ES',
};

/** Guests have the tab too, which tells them of the program. */
export const loyalty = ({ anonymous, country, host }: Asker): Sets =>
  anonymous
    ? { both: { 'loyalty-program-v2': true } }
    : {
        both: {
          'loyalty-program-v2': true,
          'loyalty-v2-featured-offers': true,
          'loyalty-v2-gift-cards': true,
          'loyalty-v2-npuf-opt-in': true,
          'loyalty-v2-notifications-indicator': true,
          'loyalty-v2-payment-success-toast-custom': true,
          'loyalty-v2-payment-success-toast-ach': true,
          'loyalty-onboarding-opt-in': true,
          'loyalty-v2-total-offers-redeemed': true,
          'loyalty-in-promo-banner': {
            categories: ['home'],
            url: `${SITES[country ?? ''] ?? `https://lumora.example/en-${country}`}/loyalty-opt-in`,
            imageUrl: `${host}/promo-events/en/loyalty.svg`,
          },
        },
        newest: {
          'loyalty-affiliate-offers': true,
          'loyalty-claimable-offers': true,
          'loyalty-offers-redesign': true,
          'loyalty-deal-sharing': true,
          'loyalty-gift-card-tiering': true,
          'loyalty-personalized-gift-cards': true,
          'loyalty-points-app-browser': true,
          'loyalty-sixty-day-quest': true,
          'loyalty-v2-npuf-tenure-requirement': true,
          'loyalty-v2-point-challenges': true,
          'loyalty-v2-point-challenges-kevel': true,
        },
      };
