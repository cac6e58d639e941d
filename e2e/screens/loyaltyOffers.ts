import type { Screen } from '../support/screenTable';

const older = { flagSet: 'older' } as const;
const french = { country: 'FR', small: true } as const;
const british = { country: 'GB', flagSet: 'older' } as const;

const SAVINGS = /GET .*\/redemptions\/summary/;

const offer = { route: 'loyaltyOfferBottomSheet', consumer: 'jordan' };
const kettle = { offerId: 9003, screenContext: 'hub' };
const fern = { offerId: 9007, screenContext: 'hub', isAlreadyActive: true };
const discount = { offerId: 20001, screenContext: 'hub', isAlreadyActive: true };

export const screens: Screen[] = [
  { ...offer, params: kettle, see: ['Claim offer', /Online offer ends in: /, /^Once, for one/] },
  { ...offer, params: fern, see: ['Use Offer', 'Nuvra offer'] },
  { ...offer, params: discount, see: ['FERN20', 'Use offer at Fern & Thread'] },
  {
    ...offer,
    consumer: 'rewards',
    params: kettle,
    see: ['Join Nuvra Rewards for free', 'Earn 100 Nuvra points to unlock offer', 'Learn more'],
  },
  { ...offer, phone: older, params: kettle, see: ['You can claim 1 offer.', 'Claim offer'] },
  {
    ...offer,
    consumer: 'camille',
    phone: french,
    params: kettle,
    see: ['Activer l’offre', /En ligne, temps restant\s: /],
  },
  {
    route: 'loyaltyWelcomeOfferBottomSheet',
    consumer: 'jordan',
    params: { offerId: 9001, screenContext: 'hub' },
    see: ['Nuvra welcome offer', 'Claim offer'],
  },
  {
    route: 'loyaltyTierUnlockedBottomSheet',
    consumer: 'jordan',
    see: ["You've unlocked", 'Member offers', 'Explore benefits'],
  },
  {
    route: 'loyaltyActiveOffers',
    consumer: 'jordan',
    see: ['Discount codes', 'Fern & Thread', 'Past offers'],
  },
  { route: 'loyaltyActiveOffers', consumer: 'camille', phone: french, see: 'Codes promo' },
  {
    route: 'loyaltyActiveOffers',
    consumer: 'emma',
    phone: british,
    see: [/£10/, /^Used /, 'T&Cs'],
  },
  {
    route: 'loyaltyActiveOffers',
    consumer: 'emma',
    phone: british,
    failing: SAVINGS,
    see: ["We couldn't load your savings.", 'Refresh'],
  },
  {
    route: 'loyaltyActiveOffers',
    consumer: 'rewards',
    phone: older,
    see: /^Earn points and unlock/,
  },
  {
    route: 'loyaltyAvailableOffers',
    consumer: 'jordan',
    see: ['Select offers', 'Copper Kettle Co'],
  },
];
