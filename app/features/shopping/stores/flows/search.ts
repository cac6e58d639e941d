import { SessionNames, startTrace } from '#/core/analytics/tracing';
import { getSearchBarVersion } from '#/core/featureFlags/fieldSelectors';
import {
  getIsInStoreSearchDistanceFilterEnabled,
  getIsShopStoreSearchFeedApiEnabled,
} from '#/core/featureFlags/selectors';
import { apiEndpoints } from '#/core/requests/apiEndpoints';
import { request } from '#/core/requests/request';
import type { Action } from '#/core/state/actions';
import { call, put, select, selectState } from '#/core/state/effects';
import type { RootState, Saga } from '#/core/state/types';
import { getLocationFilter } from '#/features/inStore/locations/getLocationFilter';
import { getSearchLocation } from '#/features/inStore/locations/selectors';
import { getHttpCorrelationId, getSearchPlace } from '#/features/shopping/search/selectors';
import { getGhostCardStoresEnabled } from '#/features/shopping/singleUseCard/selectors';
import * as types from '../actions';
import { getDirectoryRequestType } from '../getDirectoryRequestType';
import { getActiveStoreFilters, getActiveStoreSort, getStoreSearchLinksNext } from '../selectors';

const getDistanceQuery = (state: RootState) => {
  const { latitude, longitude } = getSearchLocation(state) ?? {};
  if (!getIsInStoreSearchDistanceFilterEnabled(state) || !latitude || !longitude) return undefined;
  return getLocationFilter({ latitude, longitude }).filter(Boolean).join('&');
};

const getOwnSearch = (state: RootState) => ({
  searchPlace: getSearchPlace(state),
  searchNumber: state.store.searchNumber,
});

export function* doSearchStores({
  query,
  autocomplete,
  applyFilters,
}: Action<typeof types.SEARCH_STORES_REQUEST>): Saga {
  const state = yield* selectState();
  const searchVersion = getSearchBarVersion(state);
  const isShopService = getIsShopStoreSearchFeedApiEnabled(state);
  const { storeSearchShopFeedApi, storeSearchShopApi } = SessionNames.shop;
  const trace = autocomplete
    ? undefined
    : startTrace({ name: isShopService ? storeSearchShopFeedApi : storeSearchShopApi });

  const own = getOwnSearch(state);
  const outcome = yield* request({
    type: getDirectoryRequestType(state),
    apiFunction: apiEndpoints.doSearchStores,
    apiArgumentsArray: [
      query,
      Boolean(searchVersion?.enabled),
      searchVersion?.version as string | undefined,
      autocomplete,
      applyFilters ? getActiveStoreFilters(state) : [],
      getActiveStoreSort(state),
      getHttpCorrelationId(state),
      getGhostCardStoresEnabled(state),
      getDistanceQuery(state),
      isShopService,
    ],
    successType: autocomplete
      ? types.SEARCH_STORES_AUTOCOMPLETE_SUCCESS
      : types.SEARCH_STORES_SUCCESS,
    successArgs: own,
    failureType: types.SEARCH_STORES_FAILURE,
    failureArgs: own,
  });
  if (outcome.type === types.SEARCH_STORES_SUCCESS) trace?.stop();
}

export function* doSearchStoresPaginate(): Saga {
  const state = yield* selectState();
  const url = getStoreSearchLinksNext(state);
  if (!url) return;
  const own = getOwnSearch(state);
  try {
    const data = yield* call(apiEndpoints.doSearchStoresPaginate, url);
    yield* put({ type: types.SEARCH_STORES_SUCCESS, data, pagination: true, ...own });
  } catch (error) {
    yield* put({ type: types.SEARCH_STORES_FAILURE, error, ...own });
  }
}

export function* doTrendingDealsStoresFetch({
  storeIds,
}: Action<typeof types.TRENDING_DEALS_STORES_FETCH_REQUEST>): Saga {
  yield* request({
    type: yield* select(getDirectoryRequestType),
    apiFunction: apiEndpoints.doFetchStoresById,
    apiArgumentsArray: [storeIds, true],
    successType: types.TRENDING_DEALS_STORES_FETCH_SUCCESS,
    failureType: types.TRENDING_DEALS_STORES_FETCH_FAILURE,
  });
}
