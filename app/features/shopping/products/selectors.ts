import { createSelector } from 'reselect';

import { ownEntry } from '#/core/helpers/ownEntry';
import type { RootState } from '#/core/state/types';
import type { SearchPlace } from '#/features/shopping/search/types';
import type { ProductItems } from './types';

const NO_IDS: string[] = [];

const recordsOf = (ids: string[], items: ProductItems) => ids.map(id => items[id]);

export const getProductsState = (state: RootState) => state.products;

export const getProductItems = (state: RootState) => state.products.items;
export const getProductById = (state: RootState, id: string) => ownEntry(state.products.items, id);
export const getProductItemsArray = createSelector([getProductItems], items =>
  Object.values(items),
);
export const getIsFetchingProductsById = (state: RootState) => state.products.isFetchingProducts;

// Lists of categories and collections
const idsOfList = (key?: string) => (state: RootState) =>
  ownEntry(state.products.fetchedIds, key) ?? NO_IDS;

/** Makes a new memoised selector: keep it between drawings. */
export const getProductItemsForCategory = (key: string | undefined, count?: number) =>
  createSelector([idsOfList(key), getProductItems], (ids, items) =>
    recordsOf(ids.slice(0, count), items),
  );
export const getProductsForCategory = (category?: { id: string } | null) =>
  getProductItemsForCategory(category?.id);

export const getIsFetchingProducts = (state: RootState) => state.products.isFetching;
export const getIsFetchingInitialProducts = (state: RootState) => state.products.isFetchingInitial;
export const getActiveProductCategoryFilters = (state: RootState) =>
  state.products.categoryActiveFilters;
export const getCategoryProductList = (state: RootState, categoryId?: string) =>
  ownEntry(state.products.categoryLists, categoryId);
export const getShowProductsEducationModal = (state: RootState) =>
  state.products.showProductsEducationModal;

// Search
/** Of the place that is on show, or of the other. */
export const getProductSearchNumber = ({ products }: RootState, place: SearchPlace) =>
  (products.place === place ? products : products.elsewhere).searchNumber;
export const getProductSearchResults = createSelector(
  [(state: RootState) => state.products.searchResultIds, getProductItems],
  recordsOf,
);
export const getProductSearchOffset = (state: RootState) => state.products.searchResultsOffset;
export const getProductSearchResultsCount = (state: RootState) => state.products.searchResultsTotal;
export const getProductSearchError = (state: RootState) => state.products.searchError;
export const getIsFetchingProductSearch = (state: RootState) => state.products.isFetchingSearch;
export const getIsFetchingProductSearchPagination = (state: RootState) =>
  state.products.isFetchingSearchPagination;
export const getAvailableProductSearchFilters = (state: RootState) =>
  state.products.searchAvailableFilters;
export const getActiveProductSearchFilters = (state: RootState) =>
  state.products.searchActiveFilters;
export const getProductSearchPrecursor = (state: RootState) => state.products.precursorAction;

// Recommended collections
export const getRecommendedProductCollections = (state: RootState) =>
  state.products.recommendedCollections;
export const getIsFetchingRecommendedCollections = (state: RootState) =>
  state.products.isFetchingRecommendedCollections;
export const getProductCollectionError = (state: RootState) =>
  state.products.isProductCollectionError;
export const getShowProductCollectionUpdatedTag = (collectionId: string) => (state: RootState) =>
  state.products.recommendedCollections[0]?.collections.find(({ id }) => id === collectionId)
    ?.showUpdatedTag ?? false;
