import { SessionNames, startTrace } from '#/core/analytics/tracing';
import {
  getIsShopProductSearchFeedApiEnabled,
  getIsSponsoredProductSearchEnabled,
} from '#/core/featureFlags/selectors';
import { apiEndpoints } from '#/core/requests/apiEndpoints';
import { request } from '#/core/requests/request';
import type { Action } from '#/core/state/actions';
import { select, selectState, spawn } from '#/core/state/effects';
import type { RootState, Saga } from '#/core/state/types';
import {
  getHttpCorrelationId,
  getSearchPlace,
  getSearchQuery,
} from '#/features/shopping/search/selectors';
import { getSponsoredProdcutSearchLimit } from '#/features/shopping/search/sponsored/flagSelectors';
import { doSponsoredProductSearch } from '#/features/shopping/search/sponsored/sagas';
import { getDirectoryRequestType } from '#/features/shopping/stores/getDirectoryRequestType';
import {
  SEARCH_PRODUCTS_FAILURE,
  SEARCH_PRODUCTS_PAGINATE_FAILURE,
  SEARCH_PRODUCTS_PAGINATE_SUCCESS,
  type SEARCH_PRODUCTS_REQUEST,
  SEARCH_PRODUCTS_SUCCESS,
} from './actions';
import {
  getActiveProductSearchFilters,
  getProductSearchNumber,
  getProductsState,
} from './selectors';
import type { ProductSearch } from './types';

const getBackEnd = (state: RootState) =>
  getIsShopProductSearchFeedApiEnabled(state)
    ? {
        apiFunction: apiEndpoints.doSearchProductsShopFeedApi,
        traceName: SessionNames.shop.productSearchShopFeedApi,
      }
    : {
        apiFunction: apiEndpoints.doSearchProductsShopApi,
        traceName: SessionNames.shop.productSearchShopApi,
      };

export function* doProductSearchRequest({
  applyFilters,
  isInStore,
}: Action<typeof SEARCH_PRODUCTS_REQUEST>): Saga {
  const state = yield* selectState();
  const searchPlace = getSearchPlace(state);
  const search: ProductSearch = {
    number: getProductsState(state).searchNumber,
    query: getSearchQuery(state),
    httpCorrelationId: getHttpCorrelationId(state),
    filters: {
      ...(applyFilters && getActiveProductSearchFilters(state)),
      ...(isInStore && { in_store: true }),
    },
  };
  const { apiFunction, traceName } = getBackEnd(state);
  const trace = startTrace({ name: traceName });
  const outcome = yield* request({
    type: yield* select(getDirectoryRequestType),
    apiFunction,
    apiArgumentsArray: [search.query, search.httpCorrelationId, search.filters],
    successType: SEARCH_PRODUCTS_SUCCESS,
    successArgs: { search, searchPlace },
    failureType: SEARCH_PRODUCTS_FAILURE,
    failureArgs: { search, searchPlace },
  });
  if (outcome.type === SEARCH_PRODUCTS_SUCCESS) trace.stop();

  // Not for a search that was cleared meanwhile, or ended by a sign-out.
  const isStillWanted = (yield* select(getProductSearchNumber, searchPlace)) === search.number;
  if (isStillWanted && getIsSponsoredProductSearchEnabled(state)) {
    yield* spawn(
      doSponsoredProductSearch,
      search.query,
      getSponsoredProdcutSearchLimit(state),
      searchPlace,
    );
  }
}

/** Continues the list on show, whatever has been typed or chosen since. */
export function* doProductSearchPaginateRequest(): Saga {
  const { listedSearch: search, searchResultsOffset } = yield* select(getProductsState);
  if (!search) return;
  const searchPlace = yield* select(getSearchPlace);
  const { apiFunction } = yield* select(getBackEnd);
  yield* request({
    type: yield* select(getDirectoryRequestType),
    apiFunction,
    apiArgumentsArray: [
      search.query,
      search.httpCorrelationId,
      search.filters,
      searchResultsOffset,
    ],
    successType: SEARCH_PRODUCTS_PAGINATE_SUCCESS,
    successArgs: { search, searchPlace },
    failureType: SEARCH_PRODUCTS_PAGINATE_FAILURE,
    failureArgs: { search, searchPlace },
  });
}
