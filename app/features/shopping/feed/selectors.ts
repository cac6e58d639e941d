import { createSelector } from 'reselect';

import { pickRandom } from '#/core/helpers/pickRandom';
import type { RootState } from '#/core/state/types';
import { getUnlistedStoreIds } from '#/features/shopping/singleUseCard/selectors';
import type { FeedCategory, FeedEntry, FeedStoreRecord } from './types';

const withoutStores = (entry: FeedEntry, ids: string[]): FeedEntry => {
  if (entry?.component !== 'CategoryStoresCarousel') return entry;
  const category = entry.data?.category;
  // The feed is unchecked.
  if (!Array.isArray(category?.stores)) return entry;
  const stores = category.stores.filter(store => !ids.includes(store?.id));
  if (stores.length === category.stores.length) return entry;
  return { ...entry, data: { ...entry.data, category: { ...category, stores } } };
};

export const getFeed = createSelector(
  [(state: RootState) => state.feed.feed, getUnlistedStoreIds],
  (feed, ids) => (ids.length > 0 ? feed.map(entry => withoutStores(entry, ids)) : feed),
  // With no store switched off it gives back its input, on purpose.
  { devModeChecks: { identityFunctionCheck: 'never' } },
);

export const getFeedCurrentPage = (state: RootState) => state.feed.feedCurrentPage;

export const getIsFeedFetching = (state: RootState) => state.feed.isFetching;

export const getIsFeedFullyPaginated = (state: RootState) => state.feed.isFeedFullyPaginated;

export const getFeedErrorMessage = (state: RootState) => state.feed.errorMessage;

const getFeedCategories = createSelector([getFeed], feed =>
  feed.flatMap(item =>
    item?.component === 'CategoryStoresCarousel' && item.data?.category ? [item.data.category] : [],
  ),
);

export const getCategoryFromFeed =
  (categoryId: string) =>
  (state: RootState): FeedCategory | undefined =>
    getFeedCategories(state).find(({ id }) => id === categoryId);

const getStoresWithLocations = createSelector([getFeedCategories], categories => {
  const byId = new Map<string, FeedStoreRecord>();
  for (const store of categories.flatMap(({ stores }) => stores ?? [])) {
    if (store?.inStore && !byId.has(store.id)) byId.set(store.id, store);
  }
  return [...byId.values()];
});

/** Each selector that this makes keeps its draw until the feed changes. */
export const getRandomStoresWithLocations = (count: number) =>
  createSelector([getStoresWithLocations], stores => pickRandom(stores, count));
