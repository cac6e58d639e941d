import isEqual from 'fast-deep-equal';
import { createSelector, lruMemoize, weakMapMemoize } from 'reselect';

import {
  RECOMMENDED_CATEGORY_ID,
  RECOMMENDED_IN_STORE_CATEGORY_ID,
} from '#/core/config/shopDirectory';
import { getNavigationV3Enabled } from '#/core/featureFlags/selectors';
import { resolveIds } from '#/core/helpers/byId';
import { ownEntry } from '#/core/helpers/ownEntry';
import { pickRandom } from '#/core/helpers/pickRandom';
import { getCountryCode } from '#/core/requests/context';
import type { RootState } from '#/core/state/types';
import {
  isEligibleForThisGiftCard,
  isLoyaltyGiftCardMerchant,
} from '#/features/rewards/loyalty/giftCards/eligibility';
import { getPreviousAndCurrentTierNames } from '#/features/rewards/loyalty/selectors';
import { canPayAtStore } from '#/features/shopping/singleUseCard/isSingleUseCardAvailable';
import { getGhostCardDisabledStoreIds } from '#/features/shopping/singleUseCard/selectors';
import { captureWarning } from '#/platform/measuring/crashReporting';
import {
  getCategoriesErrorMessage,
  getCategoriesStoresJoining,
  getCategoryItems,
  getFeaturedCategoryIds,
} from './categories/selectors';
import type { Category, CategoryStoreJoin } from './categories/types';
import { passesFilters, toFeedStore } from './sponsoredStores';
import type { SponsoredStoreRecord, StoreItems, StoreRecord } from './types';

type MaybeCategory = { id: string } | null | undefined;
type Joins = Record<string, CategoryStoreJoin>;

const NO_STORES: StoreRecord[] = [];
const RANDOM_STORES_COUNT = 10;

/** Every search and every page changes `items`: a list that it leaves as it was stays the same list. */
const KEEP_EQUAL = { memoize: lruMemoize, memoizeOptions: { resultEqualityCheck: isEqual } };

export const getStoreItems = (state: RootState) => state.store.items;
export const getStoresErrorMessage = (state: RootState) => state.store.errorMessage;
export const getStoreSearchError = (state: RootState) => state.store.searchError;
export const getTotalSearchResults = (state: RootState) => state.store.searchResultsCount;
export const getRecommendedStores = (state: RootState) => state.store.recommendedStores;
export const getRecommendedInStoreStores = (state: RootState) =>
  state.store.recommendedInStoreStores;
export const getIsFetchingStoreSearch = (state: RootState) => state.store.isFetchingSearch;
export const getIsFetchingPagination = (state: RootState) => state.store.isFetchingPagination;
export const getTrendingDealStores = (state: RootState) => state.store.trendingDealStores;
export const getStoreSearchLinksNext = (state: RootState) => state.store.searchLinksNext;
export const getActiveStoreFilters = (state: RootState) => state.store.activeFilters;
/** Without those that its place always has. */
export const getChosenStoreFilters = createSelector(
  [getActiveStoreFilters, (state: RootState) => state.store.lastingFilters],
  (active, lasting) => active.filter(filter => !lasting.includes(filter)),
);
export const getActiveStoreSort = (state: RootState) => state.store.activeSort;
export const getSponsoredCategoryStores = (state: RootState) => state.store.sponsoredCategoryStores;

/** Whether the shop directory stands, over which links open their screens. */
export const getStoreStackDidMount = (state: RootState) => state.store.storeStackDidMount;

const getStoresFetchedIds = (state: RootState) => state.store.fetchedIds;
const getAvaiableSUPStores = (state: RootState) => state.search.recommendedSUPStores;

export const getErrorMessage = (state: RootState) =>
  getStoresErrorMessage(state) || getCategoriesErrorMessage(state);

export const getIsFetching = ({ store }: RootState) =>
  store.isFetching ||
  store.isFetchingFeatured ||
  store.isFetchingRecommended ||
  store.isFetchingSearch;

export const getStoreById = (state: RootState, storeId: string): StoreRecord | undefined =>
  ownEntry(getStoreItems(state), storeId);

export const getStoreByStoreId = (storeId: string) => (state: RootState) =>
  getStoreById(state, storeId);

/** Nothing while the category's list isn't loaded. */
export const getCategoryStores = (category: MaybeCategory) => (state: RootState) =>
  category ? state.store.categoryStores[category.id] : NO_STORES;

/** A new draw at every call, as with `getRandomStoresWithLocations`. */
export const getRandomStores = (state: RootState) =>
  pickRandom(Object.values(getStoreItems(state)), RANDOM_STORES_COUNT);

export const getRandomStoresWithLocations = (count: number) => (state: RootState) =>
  pickRandom(
    Object.values(getStoreItems(state)).filter(({ hasLocations }) => hasLocations),
    count,
  );

/** The stores to feature for a category. An id without a record leaves a gap. */
export const getStores = (categoryId: string, count?: number) =>
  createSelector(
    [
      getNavigationV3Enabled,
      getStoreItems,
      (state: RootState) => getStoresFetchedIds(state)[categoryId],
      (state: RootState) => state.store.featuredCategoryStores[categoryId],
    ],
    (isNavigationV3, items, ids, featured): (StoreRecord | undefined)[] =>
      (isNavigationV3 ? (ids ?? []).map(id => items[id]) : Object.values(featured ?? {})).slice(
        0,
        count,
      ),
  );

/** One copy for each record, so that a card isn't drawn again when its list grows. */
const withImageOf = weakMapMemoize(
  (store: StoreRecord, join: CategoryStoreJoin | undefined): StoreRecord => ({
    ...store,
    mainImage: join ? (join.mainImage ?? '') : store.mainImage,
  }),
);

/** Copies a store with the category's own picture of it, where there is one. */
const inCategory = (categoryId: string, joins: Joins) => {
  const own = Object.values(joins).filter(join => join.categoryId === categoryId);
  return (store: StoreRecord) =>
    withImageOf(
      store,
      own.find(({ storeId }) => storeId === store.id),
    );
};

export const getStoresForCategory = (category: MaybeCategory) =>
  createSelector(
    [getStoreItems, getStoresFetchedIds, getCategoriesStoresJoining, getRecommendedInStoreStores],
    (items, fetchedIds, joins, recommendedInStore) => {
      if (!category) return NO_STORES;
      const stores =
        category.id === RECOMMENDED_IN_STORE_CATEGORY_ID
          ? recommendedInStore
          : resolveIds(items, fetchedIds[category.id]);
      return stores.map(inCategory(category.id, joins));
    },
    KEEP_EQUAL,
  );

const topStoresOf = (category: Category, items: StoreItems, joins: Joins) =>
  (category.topStoresCategories ?? []).flatMap(({ id }) => {
    const join = ownEntry(joins, id);
    const store = join && ownEntry(items, String(join.storeId));
    if (store) return [withImageOf(store, join)];
    const place = `for category.id=${category.id} for storeCategories.id=${id}`;
    const missing = join
      ? `No store found ${place} for storeCategory.storeId=${join.storeId}`
      : `No storeCategory found ${place}`;
    captureWarning(
      `${missing} in categoriesStoresJoining`,
      'getStoresByCategory_map_category_failure',
    );
    return [];
  });

/** The top stores of each featured category, by its id. */
export const getStoresByCategory = createSelector(
  [
    getFeaturedCategoryIds,
    getCategoryItems,
    getStoreItems,
    getCategoriesStoresJoining,
    getRecommendedStores,
  ],
  (ids, categories, items, joins, recommended): Record<string, StoreRecord[]> =>
    Object.fromEntries(
      resolveIds(categories, ids).map(category => [
        category.id,
        category.id === RECOMMENDED_CATEGORY_ID ? recommended : topStoresOf(category, items, joins),
      ]),
    ),
  KEEP_EQUAL,
);

/** The loyalty program's gift cards are found only by who has reached their tier. */
export const isValidResultItem = (
  store: { merchantId?: number | null; tierLevel?: string | null },
  tierNames: readonly string[],
) =>
  !isLoyaltyGiftCardMerchant(store.merchantId ?? 0, getCountryCode()) ||
  isEligibleForThisGiftCard(store.tierLevel, tierNames);

const withOrganicUrls = (getResults: (state: RootState) => StoreRecord[]) =>
  createSelector([getResults], (stores): StoreRecord[] =>
    stores.map(store => ({ ...store, storeUrl: store.organicStoreUrl })),
  );

const validOnly = (getResults: (state: RootState) => StoreRecord[]) =>
  createSelector([getResults, getPreviousAndCurrentTierNames], (stores, tierNames) =>
    stores.filter(store => isValidResultItem(store, tierNames)),
  );

const getRawStoreSearchResults = withOrganicUrls(state => state.store.searchResults);
export const getStoreSearchResults = validOnly(getRawStoreSearchResults);
export const getStoreSearchResultsCount = (state: RootState) => getStoreSearchResults(state).length;

export const getRawSearchAutocompleteResults = withOrganicUrls(
  state => state.store.searchAutocompleteResults,
);
export const getStoreSearchAutocompleteResults = validOnly(getRawSearchAutocompleteResults);

/** One entry for each of the category's ad places: undefined where no store may stand. */
export const getSponsoredStoresForCategory = (
  category: MaybeCategory,
  activeFilters?: readonly string[],
) =>
  createSelector(
    [
      getStoreItems,
      getSponsoredCategoryStores,
      getCategoriesStoresJoining,
      getAvaiableSUPStores,
      getGhostCardDisabledStoreIds,
    ],
    (items, slots, joins, availableIds, disabledIds): (SponsoredStoreRecord | undefined)[] => {
      if (!category) return [];
      const withImage = inCategory(category.id, joins);
      const isPayable = ({ id, isSingleUseCardStore }: StoreRecord) =>
        canPayAtStore(availableIds, disabledIds, id, isSingleUseCardStore);
      return (slots[category.id]?.storeAds ?? []).map(adEvent => {
        const store = adEvent && ownEntry(items, String(adEvent.storeId));
        if (!store || !passesFilters(store, activeFilters) || !isPayable(store)) return undefined;
        return { ...withImage(store), key: `sponsored-${store.id}`, adEvent };
      });
    },
    KEEP_EQUAL,
  );

export const getSponsoredFeedStoresForCategory = (
  category: MaybeCategory,
  activeFilters?: readonly string[],
) =>
  createSelector([getSponsoredStoresForCategory(category, activeFilters)], stores =>
    stores.flatMap(store => (store ? [toFeedStore(store)] : [])),
  );
