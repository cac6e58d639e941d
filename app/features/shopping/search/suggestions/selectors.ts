import { createSelector } from 'reselect';

import type { RootState } from '#/core/state/types';
import { getProductSearchError, getProductsState } from '#/features/shopping/products/selectors';
import { getStoreSearchError, getStoreSearchResults } from '#/features/shopping/stores/selectors';
import { getIsLoadingSuggestions, getQuerySuggestionsError } from '../selectors';
import { getSponsoredAndOrganicProductSearchResults } from '../sponsored/productSelectors';
import { getStoreSearchFromSponsored } from '../sponsored/storeSelectors';
import type { StoreEntry } from './types';

export const SUGGESTED_PRODUCTS = 12;

export const getSuggestedStores = createSelector(
  [getStoreSearchFromSponsored, getStoreSearchResults],
  (sponsored, organic): StoreEntry[] => [...(sponsored ?? []), ...organic],
);

export const getSponsoredStoreCount = (state: RootState) =>
  getStoreSearchFromSponsored(state)?.length ?? 0;

export const getSuggestedProducts = createSelector(
  [getSponsoredAndOrganicProductSearchResults],
  products => products.slice(0, SUGGESTED_PRODUCTS),
);

/** After a failed first page the slice still holds the products of the search before. */
export const getAreProductsOutdated = (state: RootState) => {
  const { listedSearch, searchNumber } = getProductsState(state);
  return listedSearch?.number !== searchNumber;
};

export const getHasEverySearchFailed = (state: RootState) =>
  getProductSearchError(state) &&
  getStoreSearchError(state) &&
  getQuerySuggestionsError(state) &&
  !getIsLoadingSuggestions(state);
