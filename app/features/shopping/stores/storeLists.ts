import { keyById, uniqueById } from '#/core/helpers/byId';
import { listOf } from '#/core/helpers/listOf';
import type { Action } from '#/core/state/actions';
import { fetchedIdsFromResponse } from '#/core/state/stateFromResponse';
import type { StoresAnswer } from './answers';
import type { GET_RECOMMENDED_CATEGORY_SUCCESS } from './categories/actions';
import { shapeStoreFromSearchResponse, shapeStores, withLocations } from './shapeStore';
import type { ListedCategory, StoreItems, StoreRecord, StoreState } from './types';

type Answer = StoresAnswer | undefined;

export const replaceStores = (items: StoreItems, stores: StoreRecord[]): StoreItems => ({
  ...items,
  ...keyById(stores),
});

/** Fields that only the held record has stay. */
const mergeStores = (items: StoreItems, stores: StoreRecord[]) =>
  replaceStores(
    items,
    stores.map(store => ({ ...items[store.id], ...store })),
  );

export const listedWith = (state: StoreState, { id, storesUrl }: ListedCategory) => ({
  ...state.hasDoneFirstFetch,
  [id]: { filters: state.activeFilters, sort: state.activeSort, storesUrl },
});

export const storesStateFromResponse = (
  category: ListedCategory,
  response: Answer,
  items: StoreItems,
  fetchedIds: StoreState['fetchedIds'],
  pagination = false,
) => {
  const stores = shapeStores(withLocations(response));
  const ids = fetchedIdsFromResponse(stores, fetchedIds[category.id], pagination).fetchedIds;
  return { items: mergeStores(items, stores), fetchedIds: { ...fetchedIds, [category.id]: ids } };
};

export const featuredStoresStateFromResponse = (
  category: ListedCategory,
  response: Answer,
  featured: StoreState['featuredCategoryStores'],
) => ({
  featuredCategoryStores: { ...featured, [category.id]: keyById(shapeStores(response?.data)) },
});

export const recommendedStoresStateFromResponse = (response: Answer) =>
  shapeStores(withLocations(response));

export const applyRecommendedCategory = (
  state: StoreState,
  { data: { id, topStores } }: Action<typeof GET_RECOMMENDED_CATEGORY_SUCCESS>,
): StoreState => ({
  ...state,
  fetchedIds: { ...state.fetchedIds, [id]: topStores.map(store => store.id) },
  hasDoneFirstFetch: listedWith(state, { id }),
  items: mergeStores(state.items, topStores),
});

export const SEARCH_ENDED = {
  isFetchingSearch: false,
  isFetchingPagination: false,
  isFetchingFilters: false,
  searchError: false,
};

const withFound = (
  state: StoreState,
  list: 'searchResults' | 'searchAutocompleteResults',
  resources: StoresAnswer['data'],
  pagination?: boolean,
): Partial<StoreState> => {
  const found = listOf(resources).map(resource =>
    shapeStoreFromSearchResponse(resource, state.items[resource.id]?.storeUrl),
  );
  return {
    ...SEARCH_ENDED,
    [list]: pagination ? uniqueById([...state[list], ...found]) : found,
    items: replaceStores(state.items, found),
  };
};

export const autocompleteStateFromResponse = (
  state: StoreState,
  response: Answer,
  pagination?: boolean,
) => withFound(state, 'searchAutocompleteResults', response?.data, pagination);

export const searchStateFromResponse = (
  state: StoreState,
  response: Answer,
  pagination?: boolean,
): Partial<StoreState> => {
  const resources = withLocations(response);
  const total = response?.meta?.total ?? 0;
  const hasMorePages = response?.meta?.hasMorePages ?? total > resources.length;
  return {
    ...withFound(state, 'searchResults', resources, pagination),
    searchResultsCount: total,
    searchLinksNext: (hasMorePages && response?.links?.next) || null,
  };
};
