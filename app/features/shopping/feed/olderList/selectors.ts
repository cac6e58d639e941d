import { getGhostCardCarouselRedesignEnabled } from '#/core/featureFlags/selectors';
import type { RootState } from '#/core/state/types';
import { getErrorMessage as getPromoEventsError } from '#/features/rewards/promoEvents/selectors';
import { getErrorMessage as getAdsError } from '#/features/shopping/ads/selectors';
import { getIsFetching as getIsFetchingFavorites } from '#/features/shopping/favorites/selectors';
import {
  getIsFetchingRecommendedCollections,
  getProductCollectionError,
} from '#/features/shopping/products/selectors';
import {
  getCategoriesErrorMessage,
  getFeaturedNonPinnedCategories,
  getGhostCardPinnedCategories,
  getIsFetching as getIsFetchingCategories,
  getIsFetchingCategoryChips,
  getPinnedCategories,
  getPinnedCategoriesWithoutGhostCard,
} from '#/features/shopping/stores/categories/selectors';
import type { Category } from '#/features/shopping/stores/categories/types';
import { getIsFetching as getIsFetchingStores } from '#/features/shopping/stores/selectors';

const LOADS = [
  getIsFetchingFavorites,
  getIsFetchingCategories,
  getIsFetchingStores,
  getIsFetchingCategoryChips,
  getIsFetchingRecommendedCollections,
];

export const getIsListFetching = (state: RootState) => LOADS.some(isFetching => isFetching(state));

/** One for each source of sections. */
const FAILURE_MARKS = {
  adEventsError: getAdsError,
  promoEventsError: getPromoEventsError,
  recommendedCollectionError: getProductCollectionError,
  loyaltyOffersError: ({ loyalty }: RootState) => loyalty.offers.errorMessage,
  loyaltyStatusError: ({ loyalty }: RootState) => loyalty.status.errorMessage,
  loyaltyGiftCardError: ({ loyalty }: RootState) => loyalty.giftCards.errorMessage,
  featuredCategoriesStoresError: getCategoriesErrorMessage,
};

export const getHasEverySourceFailed = (state: RootState) =>
  Object.values(FAILURE_MARKS).every(getFailure => getFailure(state));

const NONE: Category[] = [];

/** The store slice's error is that of a list on another screen. */
const unlessFailed = (getCategories: (state: RootState) => Category[]) => (state: RootState) =>
  getCategoriesErrorMessage(state) ? NONE : getCategories(state);

export const getFeaturedRows = unlessFailed(getFeaturedNonPinnedCategories);

export const getGhostCardRows = unlessFailed(getGhostCardPinnedCategories);

export const getPinnedRows = unlessFailed(state =>
  getGhostCardCarouselRedesignEnabled(state)
    ? getPinnedCategoriesWithoutGhostCard(state)
    : getPinnedCategories(state),
);

export const getAffiliateDisclaimer = (state: RootState) =>
  getFeaturedNonPinnedCategories(state).find(category => category.pageDescription)?.pageDescription;
