/*
 * Derives lists of offers and gift cards from the store: the program's own offers by status,
 * discount codes and wallet coupons reshaped into the same type, mixes of these for one shop or
 * merchant, and gift cards by tier. Plain functions read the slices, and memoised selectors build
 * on them, so a list keeps its reference while its inputs do. Coupons also depend on the clock, so
 * they are filtered anew for each new state, and the old list is kept if the result is equal.
 */
import { shallowEqual } from 'react-redux';
import { createSelector, lruMemoize } from 'reselect';

import { recordsOf } from '#/core/helpers/foreignValues';
import { getCurrentLocale } from '#/core/requests/context';
import type { RootState } from '#/core/state/types';
import { getPromoWalletCoupons } from '#/features/account/consumer/selectors';
import { isCashbackCoupon } from '#/features/rewards/promoWallet/couponTexts';
import {
  getAffiliateOffersEnabled,
  getIsEnrolled,
  getNextTiers,
  getPreviousAndCurrentTierNames,
} from '../selectors';
import {
  LOYALTY_OFFERS_STATUSES,
  type LoyaltyOffer,
  type LoyaltyOfferChannel,
  type LoyaltyOfferStatus,
} from '../types';
import {
  filterAvailableAndActivatedOffers,
  getIsFreeMerchantOffer,
  getIsFreeToActivateOffer,
  getIsWelcomeOffer,
  keepOnlyOneNuvraOffer,
} from './offerRules';
import {
  shapeLoyaltyOfferFromAffiliateOffer,
  shapeLoyaltyOfferFromPromoWalletCoupon,
} from './shapeDiscounts';

const { ACTIVATED, AVAILABLE, EXPIRED, REDEEMED } = LOYALTY_OFFERS_STATUSES;

// A selector that takes an id makes a new memoised one at each call: hold it with useMemo.

// The program's own offers

export const getOffers = (state: RootState) => state.loyalty.offers;
export const getAvailableOffersCurrentCycle = (state: RootState) =>
  state.loyalty.offers.availableOffersCurrentCycle;
const getOwnOffers = (state: RootState) => state.loyalty.offers.offers;

type DateField = 'activatedDate' | 'expirationDate' | 'redemptionDate';

const newestFirst = (status: LoyaltyOfferStatus, field: DateField) => {
  // An empty or unreadable date parses to NaN, which would make the comparison below meaningless.
  // As 0 it sorts behind the dated offers.
  const timeOf = (offer: LoyaltyOffer) => Date.parse(offer[field]) || 0;
  return createSelector([getOwnOffers], offers =>
    offers
      .filter(offer => offer.status === status)
      .toSorted((one, other) => timeOf(other) - timeOf(one)),
  );
};

export const getActivatedOffers = newestFirst(ACTIVATED, 'activatedDate');
export const getExpiredOffers = newestFirst(EXPIRED, 'expirationDate');
export const getRedeemedOffers = newestFirst(REDEEMED, 'redemptionDate');

export const getOffersAvailable = createSelector([getOwnOffers], offers =>
  offers.filter(({ status }) => status === AVAILABLE),
);

/**
 * Starts from offers with the status AVAILABLE, so the four lists below hold nothing that is
 * already activated. Activated welcome offers have a selector of their own for that reason.
 */
const availableOnly = (isWanted: (offer: LoyaltyOffer) => boolean) =>
  createSelector([getOffersAvailable], offers => offers.filter(isWanted));

export const getNonFreeOffers = availableOnly(offer => !getIsFreeToActivateOffer(offer));
export const getFreeToActivateOffers = availableOnly(getIsFreeToActivateOffer);
export const getFreeMerchantOffers = availableOnly(getIsFreeMerchantOffer);
export const getWelcomeOffers = availableOnly(getIsWelcomeOffer);

export const getHasWelcomeOffers = (state: RootState) => getWelcomeOffers(state).length > 0;

export const getActivatedWelcomeOffers = createSelector([getActivatedOffers], offers =>
  offers.filter(getIsWelcomeOffer),
);

/**
 * Two ways to have something to claim: a claim left in the current cycle, or an available offer
 * that is free to activate and needs none.
 */
export const getHasClaimableOffers = (state: RootState) =>
  getAvailableOffersCurrentCycle(state) > 0 || getFreeToActivateOffers(state).length > 0;

/**
 * Activated ones are searched first, so one already in use wins over one still to claim. Offers
 * without the ONLINE channel are passed over, and the result is undefined if none is left.
 */
export const getInAppBrowserWelcomeOffer = createSelector(
  [getActivatedWelcomeOffers, getWelcomeOffers],
  (activated, available) =>
    [...activated, ...available].find(({ channels }) => channels.includes('ONLINE')),
);

/** Those that can be used or claimed now. Pass the same list of channels each time. */
export const getActivatedAndAvailableOffersByChannel = createSelector(
  [
    getActivatedOffers,
    getOffersAvailable,
    (_: RootState, channels: readonly LoyaltyOfferChannel[]) => channels,
  ],
  (activated, available, wanted) =>
    [...activated, ...available.filter(offer => offer.availableOffersCount > 0)].filter(
      ({ channels }) => channels.some(channel => wanted.includes(channel)),
    ),
);

// Discount codes beside them

export const getNuvraAffiliateOffers = (state: RootState) => state.loyalty.nuvraAffiliateOffers;

/**
 * The answer may lack its codes, its stores or both; the missing part then counts as an empty
 * list. Codes of every status come out, expired ones too.
 */
export const getNuvraShapedAffiliateOffers = createSelector(
  [(state: RootState) => state.loyalty.nuvraAffiliateOffers.affiliateOffers],
  answer => {
    const stores = recordsOf(answer?.included);
    return recordsOf(answer?.data).map(offer => shapeLoyaltyOfferFromAffiliateOffer(offer, stores));
  },
);

export const getFilteredNuvraAffiliateOffersByStatus = (status: LoyaltyOfferStatus) =>
  createSelector([getNuvraShapedAffiliateOffers], offers =>
    offers.filter(offer => offer.status === status),
  );

/**
 * Made once for the module, so the selectors below share one memoised list instead of each
 * filtering again.
 */
const getActiveAffiliateOffers = getFilteredNuvraAffiliateOffersByStatus(ACTIVATED);

export const getActiveOffersIncludingAffiliate = createSelector(
  [getActivatedOffers, getActiveAffiliateOffers],
  (activated, affiliate) => [...activated, ...affiliate],
);

export const getActiveAndAvailableOffersIncludingAffiliate = createSelector(
  [getActivatedOffers, getOffersAvailable, getActiveAffiliateOffers],
  (activated, available, affiliate) => [...activated, ...available, ...affiliate],
);

/** A discount code goes before an offer of the program with its id. */
export const getOfferById =
  (offerId: number) =>
  (state: RootState): LoyaltyOffer | undefined => {
    // Codes stand after the activated offers in the joined list, so findLast meets a code with
    // this id first. If there is none, or codes are switched off, the program's offers of every
    // status are searched.
    const hasId = (offer: LoyaltyOffer) => offer.offerId === offerId;
    const affiliate = getAffiliateOffersEnabled(state)
      ? getActiveOffersIncludingAffiliate(state).findLast(hasId)
      : undefined;
    return affiliate ?? getOwnOffers(state).findLast(hasId);
  };

// Coupons of the promo wallet

/** Looks at the clock whenever the store changes, and stays the same list while none has ended. */
const getCurrentCoupons = lruMemoize(
  (state: RootState) =>
    (getPromoWalletCoupons(state) ?? []).filter(
      coupon =>
        (coupon.endTime ?? 0) * 1000 > Date.now() && !coupon.nuvra && !isCashbackCoupon(coupon),
    ),
  { equalityCheck: () => false, resultEqualityCheck: shallowEqual },
);

/** Their texts are composed in the current language. */
export const getOnlinePromoWalletCoupons = createSelector(
  [getCurrentCoupons, () => getCurrentLocale()],
  coupons => coupons.map(shapeLoyaltyOfferFromPromoWalletCoupon),
);

// What can be used online at one shop

const NO_OFFERS: LoyaltyOffer[] = [];

/**
 * Both selectors by shop treat a failed status request as a failure of their own, whatever else
 * has loaded.
 */
const hasStatusFailed = (state: RootState) => !!state.loyalty.status.errorKey;

/**
 * Coupons are mixed in before the filter, so they are held to the same rules on shop, channel and
 * status as the offers. After a failure the coupons go too, and the one shared empty list keeps
 * the reference stable.
 */
export const getAvailableAndActivatedOffersByShopId = (shopId: number) =>
  createSelector(
    [
      getOwnOffers,
      getOnlinePromoWalletCoupons,
      (state: RootState) => hasStatusFailed(state) || !!getOffers(state).errorKey,
    ],
    (offers, coupons, hasFailed) =>
      hasFailed ? NO_OFFERS : filterAvailableAndActivatedOffers(shopId, [...offers, ...coupons]),
  );

/**
 * Looks at the error of the codes' request, not at that of the offers. If only the offers failed,
 * those still held are listed with the codes; if the codes failed, nothing is.
 */
export const getAvailableOffersIncludingAffiliateByShopId = (shopId: number) =>
  createSelector(
    [
      getOwnOffers,
      getOnlinePromoWalletCoupons,
      getNuvraShapedAffiliateOffers,
      (state: RootState) => hasStatusFailed(state) || !!getNuvraAffiliateOffers(state).errorKey,
    ],
    (offers, coupons, affiliate, hasFailed) =>
      hasFailed
        ? NO_OFFERS
        : filterAvailableAndActivatedOffers(shopId, [...offers, ...coupons, ...affiliate]),
  );

export const getInAppBrowserOffersByShopId = (shopId: number) => {
  // Both are made here, outside the returned function, so that their memory lasts from one read to
  // the next. Made inside it, they would give a new list at each read.
  const withAffiliate = getAvailableOffersIncludingAffiliateByShopId(shopId);
  const withoutAffiliate = getAvailableAndActivatedOffersByShopId(shopId);
  return (state: RootState) =>
    getAffiliateOffersEnabled(state) ? withAffiliate(state) : withoutAffiliate(state);
};

export const getInAppBrowserOfferByShopId = (shopId: number) => {
  const getAll = getInAppBrowserOffersByShopId(shopId);
  // An empty list gives null rather than undefined.
  return (state: RootState) => getAll(state).at(0) ?? null;
};

/**
 * Needs an exact match of the shop. A code whose store is unknown has shop id 0 and so shows up at
 * no shop with a real id.
 */
export const getActiveAffiliateOffersByShopId = (shopId: number) =>
  createSelector([getActiveAffiliateOffers], offers =>
    offers.filter(({ merchantShopId }) => merchantShopId === shopId),
  );

/** An offer that is already active, else one that welcomes, else one to claim. */
export const getPrioritizedNuvraOffer = (shopId: number) => {
  const getAll = getAvailableAndActivatedOffersByShopId(shopId);
  return (state: RootState) => {
    // Only the head of the list is looked at, so this relies on the order that
    // filterAvailableAndActivatedOffers gives. With a welcome offer 8 and an offer 1 still to
    // claim, 8 is taken; once 1 is active, 1 is.
    const first = getAll(state).at(0);
    return first?.status === ACTIVATED ? first : (getInAppBrowserWelcomeOffer(state) ?? first);
  };
};

/**
 * At most one offer that is no code, at the front, followed by the shop's active codes. Without
 * such an offer the list of codes is passed on as it is.
 */
export const getInAppBrowserStackableOffers = (shopId: number) =>
  createSelector(
    [getPrioritizedNuvraOffer(shopId), getActiveAffiliateOffersByShopId(shopId)],
    (first, affiliate) => (first ? [first, ...affiliate] : affiliate),
  );

// Offers of one merchant that can be combined

interface StackableGroup {
  merchantName: string;
  offers: LoyaltyOffer[];
}

export const getGroupedStackableOffers = createSelector(
  [
    getActiveOffersIncludingAffiliate,
    getActiveAndAvailableOffersIncludingAffiliate,
    getAvailableOffersCurrentCycle,
    getIsEnrolled,
  ],
  (active, activeAndAvailable, claimableCount, isEnrolled) => {
    // Offers still to claim can join a group only while the member has a claim left in this cycle.
    const offers = claimableCount > 0 ? activeAndAvailable : active;
    // A Set keeps the order of first appearance, so groups follow the order of the offers.
    // Merchants are told apart by name, not by id.
    const merchantNames = [...new Set(offers.map(({ merchantName }) => merchantName))];
    const groupedStackableOffers = merchantNames
      .map((merchantName): StackableGroup => {
        const ofMerchant = offers.filter(offer => offer.merchantName === merchantName);
        // A group may shrink here, so its size is checked only afterwards. For a member, offers 1
        // and 2 with code 11 leave one offer beside the code, and the other ends up among the
        // unstackable ones.
        return { merchantName, offers: keepOnlyOneNuvraOffer(ofMerchant, isEnrolled) };
      })
      .filter(group => group.offers.length > 1);
    const stackedIds = new Set(
      groupedStackableOffers.flatMap(group => group.offers.map(({ offerId }) => offerId)),
    );
    // The leftovers are drawn from the active offers alone. An offer to claim that found no
    // partner is therefore in neither list.
    return {
      groupedStackableOffers,
      unstackableActiveOffers: active.filter(({ offerId }) => !stackedIds.has(offerId)),
    };
  },
);

/** The groups as a section list takes them. */
export const getMappedStackableOffers = createSelector(
  [getGroupedStackableOffers],
  ({ groupedStackableOffers }) =>
    groupedStackableOffers.map(({ merchantName, offers }) => ({
      title: merchantName,
      data: offers,
    })),
);

// Gift cards

export const getLoyaltyV2GiftsCards = (state: RootState) => state.loyalty.giftCards;

/**
 * Cards are matched to tiers by the tier's name and keep the order in which they are stored.
 */
export const getAvailableGiftCards = createSelector(
  [getLoyaltyV2GiftsCards, getPreviousAndCurrentTierNames],
  (cards, tierNames) => ({
    ...cards,
    availableGiftCards: cards.giftCards.filter(({ tierLevel }) => tierNames.includes(tierLevel)),
  }),
);

/**
 * Goes through the tiers first and the cards second, so the result follows the order of the tiers.
 * A tier without cards adds nothing.
 */
export const getNextTiersGiftCards = createSelector(
  [getLoyaltyV2GiftsCards, getNextTiers],
  (cards, tiers) => ({
    ...cards,
    nextTiersGiftCards: tiers.flatMap(({ tierName }) =>
      cards.giftCards.filter(({ tierLevel }) => tierLevel === tierName),
    ),
  }),
);
