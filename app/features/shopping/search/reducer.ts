import { SUP_CATEGROY_ID } from '#/core/config/shopDirectory';
import type { AppAction } from '#/core/state/actions';
import { PRELOAD_SUCCESS } from '#/features/comingIn/launch/actions';
import { randomUUID } from '#/platform/security/randomUUID';
import * as types from './actions';
import { updateRecentListState, withRecentSearch } from './recentLists';
import { searchQueryEmpty } from './searchHelpers';
import { inEachPlace } from './shopAndInStore';
import { readBiddingAds, readCatalogOffers, readFeedAds } from './sponsored/readAnswers';
import type { RecommendedStoresAnswer, SearchState } from './types';

const NO_SEARCH = {
  hasDoneSearch: false,
  searchQuery: '',
  suggestedQuery: '',
  sponsoredSearchQuery: '',
  sponsoredResults: [],
  sponsoredProductQuery: '',
  sponsoredProductResults: [],
};

const startSearch = () => ({
  ...NO_SEARCH,
  isFetchingSearch: false,
  isSearchSent: false,
  httpCorrelationId: randomUUID(),
  querySuggestions: [],
  querySuggestionsError: false,
});

const initialState: SearchState = {
  ...startSearch(),
  recentSearches: [],
  recentSelectedLocations: [],
  recentlyViewedShopItems: [],
  recommendedSUPStores: [],
};

const SEARCH_DONE = { isFetchingSearch: false, hasDoneSearch: true };

const singleUseCardStoreIds = ({ data }: RecommendedStoresAnswer) =>
  (data?.find(({ id }) => id === SUP_CATEGROY_ID)?.stores ?? [])
    .filter(({ type }) => type === 'store')
    .map(({ id }) => String(id));

const reduce = (state: SearchState | undefined = initialState, action: AppAction): SearchState => {
  switch (action.type) {
    case types.SEARCH_QUERY_CHANGED: {
      const typed = {
        ...state,
        searchQuery: action.query,
        isSearchSent: false,
        httpCorrelationId: randomUUID(),
      };
      if (searchQueryEmpty(action.query)) return typed;
      return { ...typed, isFetchingSearch: action.searchLoading, hasDoneSearch: true };
    }
    case types.SEARCH_BOX_TYPING_REQUEST:
      return { ...state, isFetchingSearch: true, isSearchSent: true };
    case types.SEARCH_BOX_TYPING_REQUEST_COMPLETE:
      return {
        ...state,
        ...SEARCH_DONE,
        querySuggestionsError: action.querySuggestionsRequestError,
      };
    case types.SEARCH_QUERY_SUGGESTIONS_REQUEST:
      return { ...state, suggestedQuery: action.query };
    case types.SEARCH_QUERY_SUGGESTIONS_SUCCESS:
      if (action.query !== state.suggestedQuery) return state;
      return {
        ...state,
        querySuggestions: action.data.data.map(({ id, attributes }) => ({
          id,
          querySuggestion: attributes.query_suggestion,
        })),
      };
    case types.IN_STORE_SEARCH_REQUEST:
      return { ...state, isFetchingSearch: action.showSpinner };
    case types.IN_STORE_SEARCH_SUCCESS:
    case types.IN_STORE_SEARCH_FAILURE:
      return { ...state, ...SEARCH_DONE };
    case types.CLEAR_SEARCH_RESULTS:
      return { ...state, ...NO_SEARCH };

    case PRELOAD_SUCCESS:
      // A guest may have had the phone. The consumer's own lists are read next.
      return {
        ...state,
        recentSearches: [],
        recentSelectedLocations: [],
        recentlyViewedShopItems: [],
      };
    case types.SAVE_RECENT_SEARCH:
      if (searchQueryEmpty(state.searchQuery)) return state;
      return {
        ...state,
        recentSearches: withRecentSearch(state.recentSearches, state.searchQuery),
      };
    case types.RECENT_SEARCHES_LOADED:
      return { ...state, recentSearches: action.recentSearches };
    case types.CLEAR_RECENT_SEARCHES:
      return { ...state, recentSearches: [] };
    case types.SAVE_RECENTLY_VIEWED_SHOP_ITEM: {
      const viewed = updateRecentListState(state.recentlyViewedShopItems, action.item, 'id');
      return { ...state, recentlyViewedShopItems: viewed };
    }
    case types.RECENTLY_VIEWED_SHOP_ITEMS_LOADED:
      return { ...state, recentlyViewedShopItems: action.recentlyViewedShopItems };
    case types.CLEAR_RECENTLY_VIEWED_SHOP_ITEMS:
      return { ...state, recentlyViewedShopItems: [] };
    case types.SAVE_RECENT_SELECTED_LOCATION: {
      const places = updateRecentListState(
        state.recentSelectedLocations,
        action.location,
        'place_id',
      );
      return { ...state, recentSelectedLocations: places };
    }
    case types.RECENT_LOCATIONS_LOADED:
      return { ...state, recentSelectedLocations: action.recentLocations };

    case types.SEARCH_SPONSORED_SUCCESS:
      return { ...state, ...readFeedAds(action.data) };
    case types.SEARCH_SPONSORED_BIDDING_SUCCESS:
      return { ...state, ...readBiddingAds(action.data) };
    case types.SEARCH_SPONSORED_PRODUCT_SUCCESS:
      return {
        ...state,
        sponsoredProductQuery: action.query,
        sponsoredProductResults: readCatalogOffers(action.data),
      };
    case types.RECOMMENDED_SUP_STORES_SUCCESS:
      return { ...state, recommendedSUPStores: singleUseCardStoreIds(action.data) };
    default:
      return state;
  }
};

export const searchReducer = inEachPlace(reduce, startSearch());
