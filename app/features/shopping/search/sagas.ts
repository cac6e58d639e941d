import { analyticsTracker } from '#/core/analytics/facade';
import { getShopProductSearchEnabled } from '#/core/featureFlags/fieldSelectors';
import { getIsSponsoredSearchEnabled } from '#/core/featureFlags/selectors';
import { RESET_TAB, type TabPressName } from '#/core/navigation/actions';
import { NavigationService } from '#/core/navigation/NavigationService';
import { MOBILE_API_PROXY_REQUEST } from '#/core/requests/actionTypes';
import { apiEndpoints } from '#/core/requests/apiEndpoints';
import { request } from '#/core/requests/request';
import type { Action } from '#/core/state/actions';
import {
  all,
  ask,
  put,
  race,
  select,
  selectState,
  spawn,
  take,
  takeEvery,
  takeLatest,
} from '#/core/state/effects';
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
import { getHttpCorrelationId, getSearchPlace, getSearchQuery } from './selectors';
import { getIsSUPFilterEnabled, getSponsoredSearchLimit } from './sponsored/flagSelectors';
import { doSponsoredSearch } from './sponsored/sagas';
import type { SearchPlace } from './types';

const STORES_SEARCHED = [
  SEARCH_STORES_SUCCESS,
  SEARCH_STORES_AUTOCOMPLETE_SUCCESS,
  SEARCH_STORES_FAILURE,
] as const;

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
  const searchPlace = getSearchPlace(state);
  const asked = { query, httpCorrelationId: getHttpCorrelationId(state) };

  if (getWantsSponsoredStores(state)) {
    yield* spawn(doSponsoredSearch, query, getSponsoredSearchLimit(state));
  }
  const [stores, suggestions, products] = yield* all([
    ask(
      searchStoresRequest({
        ...asked,
        autocomplete: false,
        applyFilters: applyFilters || isInStore,
      }),
      STORES_SEARCHED,
    ),
    ask(actions.searchQuerySuggestionsRequest(asked), [
      actions.SEARCH_QUERY_SUGGESTIONS_SUCCESS,
      actions.SEARCH_QUERY_SUGGESTIONS_FAILURE,
    ]),
    ...(getShopProductSearchEnabled(state)
      ? [
          ask(searchProductsRequest({ applyFilters, isInStore }), [
            SEARCH_PRODUCTS_SUCCESS,
            SEARCH_PRODUCTS_FAILURE,
          ]),
        ]
      : []),
  ]);
  yield* put(
    actions.searchBoxTypingRequestComplete({
      searchPlace,
      querySuggestionsRequestError: suggestions.type === actions.SEARCH_QUERY_SUGGESTIONS_FAILURE,
      storeRequestError: stores.type === SEARCH_STORES_FAILURE,
      productRequestError: products?.type === SEARCH_PRODUCTS_FAILURE,
    }),
  );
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
    successArgs: { query, searchPlace: yield* select(getSearchPlace) },
    failureType: actions.SEARCH_QUERY_SUGGESTIONS_FAILURE,
  });
}

function* doInStoreSearchRequest({
  autocomplete,
  applyFilters,
  context,
}: Action<typeof actions.IN_STORE_SEARCH_REQUEST>): Saga {
  const state = yield* selectState();
  const query = getSearchQuery(state);
  if (searchQueryEmpty(query)) return;
  const httpCorrelationId = getHttpCorrelationId(state);
  const { type } =
    context === 'location-search'
      ? yield* ask(geocodeAutocompleteRequest(query), [
          GEOCODE_AUTOCOMPLETE_SUCCESS,
          GEOCODE_AUTOCOMPLETE_FAILURE,
        ])
      : yield* ask(
          searchStoresRequest({ query, httpCorrelationId, autocomplete, applyFilters }),
          STORES_SEARCHED,
        );
  const hasFailed = type === SEARCH_STORES_FAILURE || type === GEOCODE_AUTOCOMPLETE_FAILURE;
  yield* put({
    type: hasFailed ? actions.IN_STORE_SEARCH_FAILURE : actions.IN_STORE_SEARCH_SUCCESS,
    searchPlace: getSearchPlace(state),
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

const PLACE_OF_TAB: Partial<Record<TabPressName, SearchPlace>> = {
  shopDirectory: 'shop',
  walletTab: 'in-store',
};

function* doResetTab({ tabName }: Action<typeof RESET_TAB>): Saga {
  const place = PLACE_OF_TAB[tabName];
  if (place) yield* put(actions.clearSearchResults(place));
  // Of the tab's stacks, the press returns the outer one alone.
  if (place === 'shop') NavigationService.navigate('shopDirectory');
}

type SearchRequest =
  | typeof actions.IN_STORE_SEARCH_REQUEST
  | typeof actions.SEARCH_BOX_TYPING_REQUEST;

/** A newer search ends the one before, unless that is the other place's. */
const latestOfPlace = <Type extends SearchRequest>(
  type: Type,
  worker: (sent: Action<Type>) => Saga,
) =>
  takeEvery(type, function* searchUntilOvertaken(sent): Saga {
    const place = yield* select(getSearchPlace);
    yield* race({ done: worker(sent), overtaken: untilSearchedAgain(type, place) });
  });

function* untilSearchedAgain(type: SearchRequest, place: SearchPlace): Saga {
  do yield* take(type);
  while ((yield* select(getSearchPlace)) !== place);
}

export function* searchRoot(): Saga {
  yield* takeLatest(RESET_TAB, doResetTab);
  yield* takeLatest(PRELOAD_SUCCESS, () => put(actions.clearSearchResults()));
  yield* takeLatest(PRELOAD_SUCCESS, recentLists.doPreloadSuccess);
  yield* takeLatest(PRELOAD_GUEST, recentLists.doPreloadGuest);
  yield* latestOfPlace(actions.IN_STORE_SEARCH_REQUEST, untilSignOut(doInStoreSearchRequest));
  yield* latestOfPlace(actions.SEARCH_BOX_TYPING_REQUEST, untilSignOut(doSearchBoxTypingRequest));
  yield* takeLatest(actions.TRACK_SEARCH_SUCCESS, ({ query, httpCorrelationId }) =>
    analyticsTracker.fbTrackEvent('search_stores', { query, httpCorrelationId }),
  );
  yield* takeLatest(actions.CLEAR_RECENT_SEARCHES, recentLists.doClearRecentSearches);
  yield* takeLatest(actions.SAVE_RECENT_SEARCH, recentLists.doSaveRecentSearch);
  yield* takeLatest(actions.SAVE_RECENTLY_VIEWED_SHOP_ITEM, recentLists.doSaveViewedShopItem);
  yield* takeEvery(actions.SEARCH_QUERY_SUGGESTIONS_REQUEST, doQuerySuggestionsRequest);
  yield* takeLatest(actions.RECOMMENDED_SUP_STORES_REQUEST, doRecommendedSUPStoresRequest);
  yield* takeLatest(actions.SAVE_RECENT_SELECTED_LOCATION, recentLists.doSaveRecentLocation);
}
