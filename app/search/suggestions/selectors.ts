import { createSelector } from 'reselect';

import { getProductSearchError } from '../../products/selectors';
import type { RootState } from '../../state/types';
import { getStoreSearchError, getStoreSearchResults } from '../../stores/selectors';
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

export const getHasEverySearchFailed = (state: RootState) =>
  getProductSearchError(state) &&
  getStoreSearchError(state) &&
  getQuerySuggestionsError(state) &&
  !getIsLoadingSuggestions(state);
