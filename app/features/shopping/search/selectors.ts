import { createSelector } from 'reselect';

import type { RootState } from '#/core/state/types';
import { newestFirst } from './recentLists';
import { searchQueryEmpty } from './searchHelpers';

export const getSearchPlace = (state: RootState) => state.search.place;
export const getSearchQuery = (state: RootState) => state.search.searchQuery;
export const getHttpCorrelationId = (state: RootState) => state.search.httpCorrelationId;
const getIsFetchingSearch = (state: RootState) => state.search.isFetchingSearch;
/** A search that ends after the box was cleared marks itself as done all the same. */
export const getHasDoneSearch = (state: RootState) =>
  state.search.hasDoneSearch && getSearchQuery(state) !== '';
export const getQuerySuggestions = (state: RootState) => state.search.querySuggestions;
export const getQuerySuggestionsError = (state: RootState) => state.search.querySuggestionsError;

/** Ids of the stores that take the single-use card; none before they are loaded. */
export const getRecommendedSUPStores = (state: RootState) => state.search.recommendedSUPStores;

export const getRecentSearches = (state: RootState) => state.search.recentSearches;
export const getRecentSelectedLocations = (state: RootState) =>
  state.search.recentSelectedLocations;
export const getRecentSelectedLocationsSorted = createSelector(
  [getRecentSelectedLocations],
  places => newestFirst(places),
);
export const getRecentlyViewedShopItemReferences = createSelector(
  [(state: RootState) => state.search.recentlyViewedShopItems],
  references => newestFirst(references),
);

/** How analytics name the search that stands in the box. */
export const getCurrentSearch = (state: RootState) => ({
  query: getSearchQuery(state),
  httpCorrelationId: getHttpCorrelationId(state),
});

/** Nothing is asked for a blank query, so its search never ends. */
export const getIsLoadingSuggestions = (state: RootState) =>
  getIsFetchingSearch(state) && !searchQueryEmpty(getSearchQuery(state));

/**
 * A query that is typed over a page of results renews that page alone. One that is left at once, by a swipe, is never
 * sent.
 */
export const getAreSuggestionsOutdated = (state: RootState) =>
  !searchQueryEmpty(getSearchQuery(state)) && !state.search.isSearchSent;
