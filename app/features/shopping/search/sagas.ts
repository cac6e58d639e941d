import { analyticsTracker } from '#/core/analytics/facade';
import { getShopProductSearchEnabled } from '#/core/featureFlags/fieldSelectors';
import { getIsSponsoredSearchEnabled } from '#/core/featureFlags/selectors';
import { RESET_TAB } from '#/core/navigation/actions';
import { MOBILE_API_PROXY_REQUEST } from '#/core/requests/actionTypes';
import { apiEndpoints } from '#/core/requests/apiEndpoints';
import { request } from '#/core/requests/request';
import type { Action, ActionType } from '#/core/state/actions';
import { all, put, select, selectState, spawn, take, takeLatest } from '#/core/state/effects';
import type { RootState, Saga } from '#/core/state/types';
import { getPersonalizedAdsEnabledAndOptin } from '#/features/account/consumer/preferenceSelectors';
import { untilSignOut } from '#/features/comingIn/auth/untilSignOut';
import { PRELOAD_GUEST, PRELOAD_SUCCESS } from '#/features/comingIn/launch/actions';
import {
  GEOCODE_AUTOCOMPLETE_FAILURE,
  GEOCODE_AUTOCOMPLETE_SUCCESS,
  geocodeAutocompleteRequest,
} from '#/features/inStore/locations/actions';
import {
  SEARCH_PRODUCTS_FAILURE,
  SEARCH_PRODUCTS_SUCCESS,
  searchProductsRequest,
} from '#/features/shopping/products/actions';
import { getProductsState } from '#/features/shopping/products/selectors';
import {
  SEARCH_STORES_AUTOCOMPLETE_SUCCESS,
  SEARCH_STORES_FAILURE,
  SEARCH_STORES_SUCCESS,
  searchStoresRequest,
} from '#/features/shopping/stores/actions';
import { getDirectoryRequestType } from '#/features/shopping/stores/getDirectoryRequestType';
import * as actions from './actions';
import * as recentLists from './recentListSagas';
import { searchQueryEmpty } from './searchHelpers';
import { getHttpCorrelationId, getSearchQuery } from './selectors';
import { getIsSUPFilterEnabled, getSponsoredSearchLimit } from './sponsored/flagSelectors';
import { doSponsoredSearch } from './sponsored/sagas';

const STORES_FOUND = [SEARCH_STORES_SUCCESS, SEARCH_STORES_AUTOCOMPLETE_SUCCESS] as const;

/** Waits for the first of these outcomes. */
function* fails(successes: readonly ActionType[], failures: readonly ActionType[]): Saga<boolean> {
  const { type } = yield* take([...successes, ...failures]);
  return failures.includes(type);
}

const getWantsSponsoredStores = (state: RootState) =>
  getSearchQuery(state).trim().length > 1 &&
  getIsSponsoredSearchEnabled(state) &&
  getPersonalizedAdsEnabledAndOptin(state);

function* doSearchBoxTypingRequest({
  applyFilters,
  isInStore,
}: Action<typeof actions.SEARCH_BOX_TYPING_REQUEST>): Saga {
  const state = yield* selectState();
  const query = getSearchQuery(state);
  if (searchQueryEmpty(query)) return;
  const asked = { query, httpCorrelationId: getHttpCorrelationId(state) };
  const withProducts = getShopProductSearchEnabled(state);

  if (getWantsSponsoredStores(state)) {
    yield* spawn(doSponsoredSearch, query, getSponsoredSearchLimit(state));
  }
  yield* put(
    searchStoresRequest({ ...asked, autocomplete: false, applyFilters: applyFilters || isInStore }),
  );
  yield* put(actions.searchQuerySuggestionsRequest(asked));
  if (withProducts) yield* put(searchProductsRequest({ applyFilters, isInStore }));

  const [querySuggestionsRequestError, storeRequestError, productRequestError = false] = yield* all(
    [
      fails([actions.SEARCH_QUERY_SUGGESTIONS_SUCCESS], [actions.SEARCH_QUERY_SUGGESTIONS_FAILURE]),
      fails(STORES_FOUND, [SEARCH_STORES_FAILURE]),
      ...(withProducts ? [productSearchFails()] : []),
    ],
  );
  yield* put(
    actions.searchBoxTypingRequestComplete({
      querySuggestionsRequestError,
      storeRequestError,
      productRequestError,
    }),
  );
}

/** The outcome of an overtaken search says nothing about this one. */
function* productSearchFails(): Saga<boolean> {
  const { searchNumber } = yield* select(getProductsState);
  while (true) {
    const { type, search } = yield* take([SEARCH_PRODUCTS_SUCCESS, SEARCH_PRODUCTS_FAILURE]);
    if (search.number >= searchNumber) return type === SEARCH_PRODUCTS_FAILURE;
  }
}

function* doQuerySuggestionsRequest({
  query,
  httpCorrelationId,
}: Action<typeof actions.SEARCH_QUERY_SUGGESTIONS_REQUEST>): Saga {
  yield* request({
    type: yield* select(getDirectoryRequestType),
    apiFunction: apiEndpoints.doFetchSearchQuerySuggestions,
    apiArgumentsArray: [query, httpCorrelationId],
    successType: actions.SEARCH_QUERY_SUGGESTIONS_SUCCESS,
    failureType: actions.SEARCH_QUERY_SUGGESTIONS_FAILURE,
  });
}

function* doInStoreSearchRequest({
  autocomplete,
  applyFilters,
  context,
}: Action<typeof actions.IN_STORE_SEARCH_REQUEST>): Saga {
  const query = yield* select(getSearchQuery);
  if (searchQueryEmpty(query)) return;
  const httpCorrelationId = yield* select(getHttpCorrelationId);
  yield* put(
    context === 'location-search'
      ? geocodeAutocompleteRequest(query)
      : searchStoresRequest({ query, httpCorrelationId, autocomplete, applyFilters }),
  );
  const hasFailed = yield* fails(
    [...STORES_FOUND, GEOCODE_AUTOCOMPLETE_SUCCESS],
    [SEARCH_STORES_FAILURE, GEOCODE_AUTOCOMPLETE_FAILURE],
  );
  yield* put({
    type: hasFailed ? actions.IN_STORE_SEARCH_FAILURE : actions.IN_STORE_SEARCH_SUCCESS,
  });
}

function* doRecommendedSUPStoresRequest(): Saga {
  if (!(yield* select(getIsSUPFilterEnabled))) return;
  yield* request({
    type: MOBILE_API_PROXY_REQUEST,
    apiFunction: apiEndpoints.doRecommendedStoresIdsRequest,
    apiArgumentsArray: [yield* select(getHttpCorrelationId)],
    successType: actions.RECOMMENDED_SUP_STORES_SUCCESS,
    failureType: actions.RECOMMENDED_SUP_STORES_FAILURE,
  });
}

function* doClearSearchResults(): Saga {
  yield* put(actions.clearSearchResults());
}

export function* searchRoot(): Saga {
  yield* takeLatest([RESET_TAB, PRELOAD_SUCCESS], doClearSearchResults);
  yield* takeLatest(PRELOAD_SUCCESS, recentLists.doPreloadSuccess);
  yield* takeLatest(PRELOAD_GUEST, recentLists.doPreloadGuest);
  yield* takeLatest(actions.IN_STORE_SEARCH_REQUEST, untilSignOut(doInStoreSearchRequest));
  yield* takeLatest(actions.SEARCH_BOX_TYPING_REQUEST, untilSignOut(doSearchBoxTypingRequest));
  yield* takeLatest(actions.TRACK_SEARCH_SUCCESS, ({ query, httpCorrelationId }) =>
    analyticsTracker.fbTrackEvent('search_stores', { query, httpCorrelationId }),
  );
  yield* takeLatest(actions.CLEAR_RECENT_SEARCHES, recentLists.doClearRecentSearches);
  yield* takeLatest(actions.SAVE_RECENT_SEARCH, recentLists.doSaveRecentSearch);
  yield* takeLatest(actions.SAVE_RECENTLY_VIEWED_SHOP_ITEM, recentLists.doSaveViewedShopItem);
  yield* takeLatest(actions.SEARCH_QUERY_SUGGESTIONS_REQUEST, doQuerySuggestionsRequest);
  yield* takeLatest(actions.RECOMMENDED_SUP_STORES_REQUEST, doRecommendedSUPStoresRequest);
  yield* takeLatest(actions.SAVE_RECENT_SELECTED_LOCATION, recentLists.doSaveRecentLocation);
}
