import { LOYALTY_OFFERS_STATUSES, type LoyaltyOffer } from '../types';

const { ACTIVATED, AVAILABLE } = LOYALTY_OFFERS_STATUSES;

type MaybeOffer = LoyaltyOffer | null | undefined;

export const getIsAlreadyActive = (offer: MaybeOffer) => offer?.status === ACTIVATED;

export const getCanActivateOffer = (offer: MaybeOffer) =>
  !!offer?.availableOffersCount && !getIsAlreadyActive(offer);

export const getIsFreeToActivateOffer = (offer: MaybeOffer) => offer?.isFreeToActivate ?? false;

/** Whether the member has an offer left to claim, as the back-end counts them, or this one costs nothing. */
export const getIsUnlocked = (offer: LoyaltyOffer, areFreeOffersOn: boolean) =>
  offer.availableOffersCount > 0 || (areFreeOffersOn && getIsFreeToActivateOffer(offer));

/** Free, and good at every store. */
export const getIsWelcomeOffer = (offer: MaybeOffer) =>
  getIsFreeToActivateOffer(offer) && !offer?.merchantIds.length;

export const getIsFreeMerchantOffer = (offer: MaybeOffer) =>
  getIsFreeToActivateOffer(offer) && !!offer?.merchantIds.length;

/** Whether the points that are still missing are about to be earned. */
export const getMeetsUnlockThreshold = (
  missingPoints: number | null | undefined,
  pointsToBeEarned: number,
) => typeof missingPoints === 'number' && missingPoints <= pointsToBeEarned;

/** A coupon has no id of its own, and keeps its place among the others. */
const byOfferId = (one: LoyaltyOffer, other: LoyaltyOffer) =>
  one.offerId && other.offerId ? one.offerId - other.offerId : 0;

const byStatus = (one: LoyaltyOffer, other: LoyaltyOffer) =>
  Number(other.status === ACTIVATED) - Number(one.status === ACTIVATED);

/**
 * The offers that can be used online at a shop: its own before those for every shop, and within
 * each the active ones first.
 */
export const filterAvailableAndActivatedOffers = (
  shopId: number,
  offers: readonly LoyaltyOffer[],
): LoyaltyOffer[] =>
  offers
    .filter(
      ({ merchantShopId, status, channels }) =>
        (merchantShopId === shopId || merchantShopId === 0) &&
        (status === AVAILABLE || status === ACTIVATED) &&
        channels.includes('ONLINE'),
    )
    .toSorted(byOfferId)
    .toSorted(byStatus)
    .toSorted((one, other) => other.merchantShopId - one.merchantShopId);

/** Of one merchant's offers, a member can combine one of the program's with every discount code. */
export const keepOnlyOneNuvraOffer = (offers: readonly LoyaltyOffer[], isEnrolled: boolean) => {
  const nuvraOffer = isEnrolled && offers.find(({ isAffiliateOffer }) => !isAffiliateOffer);
  const affiliateOffers = offers.filter(({ isAffiliateOffer }) => isAffiliateOffer);
  return nuvraOffer ? [nuvraOffer, ...affiliateOffers] : affiliateOffers;
};
