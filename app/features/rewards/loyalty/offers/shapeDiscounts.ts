/*
 * Turns an affiliate code or a wallet coupon into a LoyaltyOffer, so that both can be filtered,
 * sorted and shown among the program's own offers. Neither function fails over a missing merchant:
 * the shop id becomes 0 and the service's name is used. Absent texts and dates mostly become empty
 * strings.
 */
import { addProtocolIfNotPresent } from '#/core/helpers/url';
import type { PromoWalletCoupon } from '#/features/account/consumer/types';
import { composeHeadline, composeTerms } from '#/features/rewards/promoWallet/couponTexts';
import {
  type AffiliateOfferResource,
  type AffiliateStoreResource,
  LOYALTY_OFFERS_STATUSES,
  type LoyaltyOffer,
} from '../types';

/** Stands in where a discount names no merchant. */
const SERVICE_NAME = 'Lumora';

const { ACTIVATED, EXPIRED } = LOYALTY_OFFERS_STATUSES;

/**
 * Neither kind takes part in earning points, yet the type asks for these fields.
 */
const NO_POINTS = {
  availableOffersCount: 0,
  pointsEarnedTowardNextOffer: 0,
  totalPointsForNextOffer: 0,
  isFreeToActivate: false,
};

export const shapeLoyaltyOfferFromAffiliateOffer = (
  { id, attributes: offer }: AffiliateOfferResource,
  stores: readonly AffiliateStoreResource[],
): LoyaltyOffer => {
  // The ids of stores are text, so the number on the offer is turned into text before comparing.
  // Strict equality would otherwise never match.
  const resource = stores.find(store => store.id === String(offer.store_id));
  const store = resource?.attributes;
  const teaser = offer.teaser ?? '';
  const startDate = offer.starts_at ?? '';
  const endDate = offer.ends_at ?? '';
  const image = store?.single_use_payment ? store.banner_image_url : store?.main_image_url;
  // The description uses || so that an empty one also gives way to the composed text: a teaser '5%
  // off' and a store 'Hats' give '5% off Hats'. Where ?? is used, an empty string stands.
  return {
    ...NO_POINTS,
    channels: ['ONLINE'],
    daysToRedeemAfterActivation: 0,
    description: store?.description || `${teaser} ${store?.name ?? ''}`,
    endDate,
    locations: '',
    merchantIds: store?.merchant_id ? [store.merchant_id] : [],
    merchantName: store?.name ?? SERVICE_NAME,
    merchantShopId: Number(resource?.id ?? 0),
    merchantShopLogoUrl: addProtocolIfNotPresent(store?.logo_url ?? ''),
    merchantShopUrl: store?.shop_url ?? '',
    merchantShopMainImageUrl: addProtocolIfNotPresent(image ?? ''),
    offerId: Number(id),
    headlineShortTitle: teaser,
    headlineText: offer.text ?? null,
    headlineTitle: teaser,
    startDate,
    activatedDate: startDate,
    expirationDate: endDate,
    redemptionDate: '',
    status: offer.expired ? EXPIRED : ACTIVATED,
    termsAndConditions: offer.terms ?? '',
    couponCode: offer.coupon_code ?? undefined,
    minPurchase: offer.min_purchase_threshold ?? undefined,
    isAffiliateOffer: true,
    isSUP: store?.single_use_payment ?? false,
  };
};

/**
 * Coupon times are in seconds and Date takes milliseconds. Only undefined gives an empty text; 0
 * is treated as a real time.
 */
const toIsoText = (seconds?: number) =>
  seconds === undefined ? '' : new Date(seconds * 1000).toISOString();

export const shapeLoyaltyOfferFromPromoWalletCoupon = (coupon: PromoWalletCoupon): LoyaltyOffer => {
  const { allowedChannels, allowedMerchant } = coupon.conditions;
  const endDate = toIsoText(coupon.endTime);
  // Any channel other than ONLINE counts as IN_STORE. Each coupon gets the offerId 0, so the id
  // cannot tell two coupons apart.
  return {
    ...NO_POINTS,
    activatedDate: '',
    channels: allowedChannels.map(channel => (channel === 'ONLINE' ? channel : 'IN_STORE')),
    daysToRedeemAfterActivation: null,
    description: composeHeadline(coupon),
    endDate,
    expirationDate: endDate,
    headlineShortTitle: '',
    headlineText: '',
    headlineTitle: '',
    locations: '',
    merchantIds: [],
    merchantName: allowedMerchant?.name || SERVICE_NAME,
    merchantShopId: allowedMerchant?.id ?? 0,
    merchantShopLogoUrl: allowedMerchant?.logoUrl || '',
    merchantShopMainImageUrl: '',
    merchantShopUrl: '',
    offerId: 0,
    redemptionDate: '',
    startDate: toIsoText(coupon.startTime),
    status: ACTIVATED,
    termsAndConditions: composeTerms(coupon),
    isAffiliateOffer: false,
    isSUP: false,
  };
};
