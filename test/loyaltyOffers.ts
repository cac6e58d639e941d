import type {
  AffiliateOfferResource,
  AffiliateStoreResource,
  LoyaltyOffer,
} from '#/features/rewards/loyalty/types';

/** An offer of the program that can be claimed for points, online, at store 12. */
export const aLoyaltyOffer = (fields: Partial<LoyaltyOffer> = {}): LoyaltyOffer => ({
  channels: ['ONLINE'],
  daysToRedeemAfterActivation: 14,
  description: '10% off at Hats',
  endDate: '',
  locations: '',
  merchantIds: [112],
  merchantName: 'Hats',
  merchantShopId: 12,
  merchantShopLogoUrl: '',
  merchantShopUrl: 'https://hats.test',
  offerId: 1,
  pointsEarnedTowardNextOffer: 0,
  startDate: '',
  activatedDate: '',
  expirationDate: '',
  redemptionDate: '',
  status: 'AVAILABLE',
  termsAndConditions: '',
  merchantShopMainImageUrl: '',
  headlineShortTitle: '10% off',
  headlineTitle: null,
  headlineText: null,
  isFreeToActivate: false,
  totalPointsForNextOffer: 100,
  availableOffersCount: 1,
  isAffiliateOffer: false,
  isSUP: false,
  ...fields,
});

/** A discount code, open at store 12. */
export const anAffiliateOffer = (
  id: number,
  attributes: AffiliateOfferResource['attributes'] = {},
): AffiliateOfferResource => ({
  id: String(id),
  attributes: { store_id: 12, teaser: '5% off', text: '5% off hats', ...attributes },
});

export const anAffiliateStore = (
  id: number,
  attributes: AffiliateStoreResource['attributes'] = {},
): AffiliateStoreResource => ({
  id: String(id),
  attributes: { name: 'Hats', merchant_id: 112, shop_url: 'https://hats.test', ...attributes },
});
