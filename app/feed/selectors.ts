/*
 * Reads the feed's slice of the state and derives from it the categories and the in-store stores
 * that its carousels carry. The derived selectors are chained, so their lists are rebuilt only
 * when the feed itself is replaced.
 */
import { createSelector } from 'reselect';

import { pickRandom } from '../helpers/pickRandom';
import type { RootState } from '../state/types';
import type { FeedCategory, FeedStoreRecord } from './types';

export const getFeed = (state: RootState) => state.feed.feed;

export const getFeedCurrentPage = (state: RootState) => state.feed.feedCurrentPage;

export const getIsFeedFetching = (state: RootState) => state.feed.isFetching;

export const getIsFeedFullyPaginated = (state: RootState) => state.feed.isFeedFullyPaginated;

export const getFeedErrorMessage = (state: RootState) => state.feed.errorMessage;

/**
 * Keeps feed order. The empty array makes flatMap drop an item, so a null entry, another component
 * or a carousel without a category leaves no gap.
 */
const getFeedCategories = createSelector([getFeed], feed =>
  feed.flatMap(item =>
    item?.component === 'CategoryStoresCarousel' && item.data?.category ? [item.data.category] : [],
  ),
);

/**
 * Makes a new selector on each call, but the search runs over the memoized list. An unknown id
 * gives undefined.
 */
export const getCategoryFromFeed =
  (categoryId: string) =>
  (state: RootState): FeedCategory | undefined =>
    getFeedCategories(state).find(({ id }) => id === categoryId);

const getStoresWithLocations = createSelector([getFeedCategories], categories => {
  const byId = new Map<string, FeedStoreRecord>();
  for (const store of categories.flatMap(({ stores }) => stores ?? [])) {
    // A store can sit in several categories. The first record for an id is kept, so the random
    // draw works on a pool that holds each store once.
    if (store?.inStore && !byId.has(store.id)) byId.set(store.id, store);
  }
  return [...byId.values()];
});

/** Each selector that this makes keeps its draw until the feed changes. */
export const getRandomStoresWithLocations = (count: number) =>
  createSelector([getStoresWithLocations], stores => pickRandom(stores, count));
