import { action, type Failure, type NoFields, type Success } from '#/core/state/actions';
import type { OfPlace } from './shopAndInStore';
import type {
  Place,
  QuerySuggestionsAnswer,
  RecentLocation,
  RecommendedStoresAnswer,
  SearchContext,
  SearchPlace,
  ShopItemReference,
} from './types';

export const SEARCH_QUERY_CHANGED = 'search/SEARCH_QUERY_CHANGED';
export const SEARCH_BOX_TYPING_REQUEST = 'search/SEARCH_BOX_TYPING_REQUEST';
export const SEARCH_BOX_TYPING_REQUEST_COMPLETE = 'search/SEARCH_BOX_TYPING_REQUEST_COMPLETE';
export const SEARCH_QUERY_SUGGESTIONS_REQUEST = 'search/SEARCH_QUERY_SUGGESTIONS_REQUEST';
export const SEARCH_QUERY_SUGGESTIONS_SUCCESS = 'search/SEARCH_QUERY_SUGGESTIONS_SUCCESS';
export const SEARCH_QUERY_SUGGESTIONS_FAILURE = 'search/SEARCH_QUERY_SUGGESTIONS_FAILURE';
export const IN_STORE_SEARCH_REQUEST = 'search/IN_STORE_SEARCH_REQUEST';
export const IN_STORE_SEARCH_SUCCESS = 'search/IN_STORE_SEARCH_SUCCESS';
export const IN_STORE_SEARCH_FAILURE = 'search/IN_STORE_SEARCH_FAILURE';
export const TRACK_SEARCH_SUCCESS = 'search/TRACK_SEARCH_SUCCESS';
export const CLEAR_SEARCH_RESULTS = 'search/CLEAR_SEARCH_RESULTS';

export const SAVE_RECENT_SEARCH = 'search/SAVE_RECENT_SEARCH';
export const RECENT_SEARCHES_LOADED = 'search/RECENT_SEARCHES_LOADED';
export const CLEAR_RECENT_SEARCHES = 'search/CLEAR_RECENT_SEARCHES';
export const SAVE_RECENTLY_VIEWED_SHOP_ITEM = 'search/SAVE_RECENTLY_VIEWED_SHOP_ITEM';
export const RECENTLY_VIEWED_SHOP_ITEMS_LOADED = 'search/RECENTLY_VIEWED_SHOP_ITEMS_LOADED';
export const CLEAR_RECENTLY_VIEWED_SHOP_ITEMS = 'search/CLEAR_RECENTLY_VIEWED_SHOP_ITEMS';
export const SAVE_RECENT_SELECTED_LOCATION = 'search/SAVE_RECENT_SELECTED_LOCATION';
export const RECENT_LOCATIONS_LOADED = 'search/RECENT_LOCATIONS_LOADED';

export const SEARCH_SPONSORED_SUCCESS = 'search/SEARCH_SPONSORED_SUCCESS';
export const SEARCH_SPONSORED_FAILURE = 'search/SEARCH_SPONSORED_FAILURE';
export const SEARCH_SPONSORED_BIDDING_SUCCESS = 'search/SEARCH_SPONSORED_BIDDING_SUCCESS';
export const SEARCH_SPONSORED_BIDDING_FAILURE = 'search/SEARCH_SPONSORED_BIDDING_FAILURE';
export const SEARCH_SPONSORED_PRODUCT_SUCCESS = 'search/SEARCH_SPONSORED_PRODUCT_SUCCESS';
export const SEARCH_SPONSORED_PRODUCT_FAILURE = 'search/SEARCH_SPONSORED_PRODUCT_FAILURE';

export const RECOMMENDED_SUP_STORES_REQUEST = 'search/RECOMMENDED_SUP_STORES_REQUEST';
export const RECOMMENDED_SUP_STORES_SUCCESS = 'search/RECOMMENDED_SUP_STORES_SUCCESS';
export const RECOMMENDED_SUP_STORES_FAILURE = 'search/RECOMMENDED_SUP_STORES_FAILURE';

type Query = { query: string; httpCorrelationId: string };

type TypingErrors = {
  querySuggestionsRequestError: boolean;
  storeRequestError: boolean;
  productRequestError: boolean;
};

type InStoreSearch = {
  showSpinner: boolean;
  autocomplete: boolean;
  applyFilters: boolean;
  context: SearchContext;
};

declare module '#/core/state/actions' {
  interface ActionFields {
    [SEARCH_QUERY_CHANGED]: { query: string; searchLoading: boolean };
    [SEARCH_BOX_TYPING_REQUEST]: { applyFilters: boolean; isInStore: boolean };
    [SEARCH_BOX_TYPING_REQUEST_COMPLETE]: TypingErrors & OfPlace;
    [SEARCH_QUERY_SUGGESTIONS_REQUEST]: Query;
    [SEARCH_QUERY_SUGGESTIONS_SUCCESS]: Success<QuerySuggestionsAnswer> &
      OfPlace & { query: string };
    [SEARCH_QUERY_SUGGESTIONS_FAILURE]: Failure;
    [IN_STORE_SEARCH_REQUEST]: InStoreSearch;
    [IN_STORE_SEARCH_SUCCESS]: OfPlace;
    [IN_STORE_SEARCH_FAILURE]: OfPlace;
    [TRACK_SEARCH_SUCCESS]: Query;
    [CLEAR_SEARCH_RESULTS]: OfPlace;
    [SAVE_RECENT_SEARCH]: NoFields;
    [RECENT_SEARCHES_LOADED]: { recentSearches: string[] };
    [CLEAR_RECENT_SEARCHES]: NoFields;
    [SAVE_RECENTLY_VIEWED_SHOP_ITEM]: { item: ShopItemReference };
    [RECENTLY_VIEWED_SHOP_ITEMS_LOADED]: { recentlyViewedShopItems: ShopItemReference[] };
    [CLEAR_RECENTLY_VIEWED_SHOP_ITEMS]: NoFields;
    [SAVE_RECENT_SELECTED_LOCATION]: { location: RecentLocation };
    [RECENT_LOCATIONS_LOADED]: { recentLocations: RecentLocation[] };
    [SEARCH_SPONSORED_SUCCESS]: Success & OfPlace;
    [SEARCH_SPONSORED_FAILURE]: Failure;
    [SEARCH_SPONSORED_BIDDING_SUCCESS]: Success & OfPlace;
    [SEARCH_SPONSORED_BIDDING_FAILURE]: Failure;
    [SEARCH_SPONSORED_PRODUCT_SUCCESS]: Success & OfPlace & { query: string };
    [SEARCH_SPONSORED_PRODUCT_FAILURE]: Failure;
    [RECOMMENDED_SUP_STORES_REQUEST]: NoFields;
    [RECOMMENDED_SUP_STORES_SUCCESS]: Success<RecommendedStoresAnswer>;
    [RECOMMENDED_SUP_STORES_FAILURE]: Failure;
  }
}

const now = () => new Date().toISOString();

export const searchQueryChanged = (query: string, searchLoading = true) =>
  action(SEARCH_QUERY_CHANGED, { query, searchLoading });

export const searchBoxTypingRequest = ({ applyFilters = true, isInStore = false } = {}) =>
  action(SEARCH_BOX_TYPING_REQUEST, { applyFilters, isInStore });

export const searchBoxTypingRequestComplete = (errors: TypingErrors & OfPlace) =>
  action(SEARCH_BOX_TYPING_REQUEST_COMPLETE, errors);

export const searchQuerySuggestionsRequest = (query: Query) =>
  action(SEARCH_QUERY_SUGGESTIONS_REQUEST, query);

export const inStoreSearchRequest = ({
  showSpinner = false,
  autocomplete = false,
  applyFilters = true,
  context = 'in-store',
}: Partial<InStoreSearch> = {}) =>
  action(IN_STORE_SEARCH_REQUEST, { showSpinner, autocomplete, applyFilters, context });

export const trackSuccessfulSearch = (query: string, httpCorrelationId: string) =>
  action(TRACK_SEARCH_SUCCESS, { query, httpCorrelationId });

/** Of the place on show, where none is named. */
export const clearSearchResults = (searchPlace?: SearchPlace) =>
  action(CLEAR_SEARCH_RESULTS, { searchPlace });

/** Saves the query that stands in the box. */
export const saveRecentSearch = () => action(SAVE_RECENT_SEARCH);

export const clearRecentSearchTerms = () => action(CLEAR_RECENT_SEARCHES);

export const saveShopItemViewed = ({ id }: { id: string }, type: ShopItemReference['type']) =>
  action(SAVE_RECENTLY_VIEWED_SHOP_ITEM, { item: { id, type, timestamp: now() } });

export const saveRecentSelectedLocation = (place: Place) =>
  action(SAVE_RECENT_SELECTED_LOCATION, { location: { ...place, timestamp: now() } });
