import { type FailedAction, getError } from '#/core/errors/errorMessages';
import { listOf } from '#/core/helpers/listOf';
import { t } from '#/core/i18n/I18n';
import type { AppAction } from '#/core/state/actions';
import { reducerOf } from '#/core/state/reducerOf';
import { LIST_LOCATIONS_SUCCESS } from '#/features/inStore/locations/actions';
import {
  CLEAR_SEARCH_RESULTS,
  SEARCH_BOX_TYPING_REQUEST_COMPLETE,
} from '#/features/shopping/search/actions';
import { inEachPlace } from '#/features/shopping/search/shopAndInStore';
import { FETCH_STORE_SUCCESS } from '#/features/shopping/storefronts/actions';
import * as types from './actions';
import type { StoreResource } from './answers';
import {
  GET_RECOMMENDED_CATEGORY_SUCCESS,
  LIST_FEATURED_CATEGORIES_SUCCESS,
} from './categories/actions';
import { shapeStores } from './shapeStore';
import { DEFAULT_STORE_SORT_OPTION } from './shopLayoutConstants';
import {
  applyRecommendedCategory,
  autocompleteStateFromResponse,
  featuredStoresStateFromResponse,
  listedWith,
  recommendedStoresStateFromResponse,
  replaceStores,
  SEARCH_ENDED,
  searchStateFromResponse,
  storesStateFromResponse,
} from './storeLists';
import type {
  SponsoredSlots,
  StoreFilter,
  StoreRecord,
  StoreSortOption,
  StoreState,
} from './types';

const startSearch = (lastingFilters: StoreFilter[]) => ({
  isFetchingSearch: false,
  searchResults: [],
  searchError: false,
  searchAutocompleteResults: [],
  searchLinksNext: null,
  searchResultsCount: null,
  searchNumber: 0,
  activeFilters: lastingFilters,
  activeSort: DEFAULT_STORE_SORT_OPTION as StoreSortOption,
  lastingFilters,
});

const initialState: StoreState = {
  ...startSearch([]),
  isFetching: false,
  isFetchingFeatured: false,
  isFetchingRecommended: false,
  isFetchingRecommendedInStore: false,
  isFetchingPagination: false,
  isFetchingFilters: false,
  hasDoneFirstFetch: {},
  items: {},
  categoryStores: {},
  featuredCategoryStores: {},
  recommendedStores: [],
  recommendedInStoreStores: [],
  links: {},
  fetchedIds: {},
  errorKey: null,
  errorMessage: null,
  storeStackDidMount: false,
  sponsoredCategoryStores: {},
};

const NO_ERROR = { errorKey: null, errorMessage: null };
const LISTING_ENDED = { isFetching: false, isFetchingFilters: false, isFetchingPagination: false };

const errorMap = () => ({
  [types.LIST_CATEGORY_STORES_FAILURE]: { defaultError: t('errors.default2') },
});

const errorOf = (action: FailedAction) => getError(errorMap(), action);

const withStores = (state: StoreState, stores: StoreRecord[]) => ({
  items: replaceStores(state.items, stores),
});

const withSlots = (
  state: StoreState,
  categoryId: string | number,
  isFetching: boolean,
  storeAds: SponsoredSlots['storeAds'] = [],
) => ({
  sponsoredCategoryStores: {
    ...state.sponsoredCategoryStores,
    [categoryId]: { isFetching, hasDoneFirstFetch: !isFetching, storeAds },
  },
});

const isOvertaken = (state: StoreState, { searchNumber }: { searchNumber?: number }) =>
  searchNumber !== undefined && searchNumber !== state.searchNumber;

const reduce = (state: StoreState, action: AppAction): Partial<StoreState> | undefined => {
  switch (action.type) {
    case types.LIST_BUILDER_CATEGORY_STORES_REQUEST:
    case types.LIST_STOREFRONT_STORES_REQUEST:
      return { isFetching: true, ...NO_ERROR };
    case types.LIST_BUILDER_CATEGORY_STORES_SUCCESS:
    case types.LIST_STOREFRONT_STORES_SUCCESS:
      return {
        isFetching: false,
        categoryStores: {
          ...state.categoryStores,
          [action.category.id]: shapeStores(action.data?.data),
        },
      };
    case types.LIST_BUILDER_CATEGORY_STORES_FAILURE:
    case types.LIST_STOREFRONT_STORES_FAILURE:
      return { isFetching: false, ...errorOf(action) };

    case types.LIST_CATEGORY_STORES_REQUEST:
      return {
        isFetching: true,
        isFetchingFilters: true,
        isFetchingPagination: action.pagination,
        ...NO_ERROR,
      };
    case types.LIST_CATEGORY_STORES_SUCCESS: {
      const { category, data, pagination, askedWith } = action;
      const isOvertaken =
        askedWith &&
        (askedWith.filters !== state.activeFilters || askedWith.sort !== state.activeSort);
      if (isOvertaken) return LISTING_ENDED;
      return {
        ...LISTING_ENDED,
        links: { ...state.links, [category.id]: data?.links },
        hasDoneFirstFetch: listedWith(state, category),
        ...storesStateFromResponse(category, data, state.items, state.fetchedIds, pagination),
      };
    }
    case types.LIST_CATEGORY_STORES_FAILURE:
      return { ...LISTING_ENDED, ...errorOf(action) };

    case types.LIST_CATEGORY_FEATURED_STORES_REQUEST:
      return { isFetchingFeatured: true };
    case types.LIST_CATEGORY_FEATURED_STORES_SUCCESS:
      return {
        isFetchingFeatured: false,
        ...featuredStoresStateFromResponse(
          action.category,
          action.data,
          state.featuredCategoryStores,
        ),
      };
    case types.LIST_CATEGORY_FEATURED_STORES_FAILURE:
      return { isFetchingFeatured: false, ...errorOf(action) };

    case types.LIST_RECOMMENDED_STORES_REQUEST:
      return { isFetchingRecommended: true, ...NO_ERROR };
    case types.LIST_RECOMMENDED_STORES_SUCCESS:
      return {
        isFetchingRecommended: false,
        recommendedStores: recommendedStoresStateFromResponse(action.data),
      };
    case types.LIST_RECOMMENDED_STORES_FAILURE:
      return { isFetchingRecommended: false };

    case types.LIST_RECOMMENDED_IN_STORE_STORES_REQUEST:
      return { isFetchingRecommendedInStore: true, ...NO_ERROR };
    case types.LIST_RECOMMENDED_IN_STORE_STORES_SUCCESS:
      return {
        isFetchingRecommendedInStore: false,
        recommendedInStoreStores: recommendedStoresStateFromResponse(action.data),
      };
    case types.LIST_RECOMMENDED_IN_STORE_STORES_FAILURE:
      return { isFetchingRecommendedInStore: false };

    case types.SEARCH_STORES_REQUEST:
      return {
        isFetchingSearch: true,
        searchError: false,
        searchNumber: state.searchNumber + 1,
      };
    case types.SEARCH_STORES_PAGINATE:
      return { isFetchingPagination: true, searchError: false };
    case types.SEARCH_STORES_SUCCESS:
      if (isOvertaken(state, action)) return undefined;
      return searchStateFromResponse(state, action.data, action.pagination);
    case types.SEARCH_STORES_AUTOCOMPLETE_SUCCESS:
      if (isOvertaken(state, action)) return undefined;
      return autocompleteStateFromResponse(state, action.data, action.pagination);
    case types.SEARCH_STORES_FAILURE:
      return isOvertaken(state, action) ? undefined : { ...SEARCH_ENDED, searchError: true };
    case SEARCH_BOX_TYPING_REQUEST_COMPLETE:
      return { searchError: action.storeRequestError };
    case CLEAR_SEARCH_RESULTS:
      return {
        ...SEARCH_ENDED,
        searchResults: [],
        searchAutocompleteResults: [],
        searchLinksNext: null,
        searchResultsCount: null,
        searchNumber: state.searchNumber + 1,
      };

    case types.TRENDING_DEALS_STORES_FETCH_SUCCESS:
      return { trendingDealStores: shapeStores(action.data?.data) };
    case types.FETCH_STORES_SUCCESS:
      return withStores(state, shapeStores(action.data?.data));
    case FETCH_STORE_SUCCESS:
      return action.data?.data ? withStores(state, shapeStores([action.data.data])) : undefined;
    case LIST_FEATURED_CATEGORIES_SUCCESS: {
      const stores = listOf(action.data?.included).filter(({ type }) => type === 'stores');
      return withStores(state, shapeStores(stores as StoreResource[]));
    }
    case LIST_LOCATIONS_SUCCESS:
      return withStores(
        state,
        shapeStores(action.data?.included).map(store => ({
          ...store,
          location: state.items[store.id]?.location,
        })),
      );
    case GET_RECOMMENDED_CATEGORY_SUCCESS:
      return applyRecommendedCategory(state, action);

    case types.TOGGLE_FILTER: {
      const others = state.activeFilters.filter(filter => filter !== action.filter);
      const wasOn = others.length < state.activeFilters.length;
      return {
        activeFilters: wasOn ? others : [...others, action.filter],
        isFetchingFilters: true,
      };
    }
    case types.CLEAR_FILTERS:
      return { activeFilters: state.lastingFilters };
    case types.SET_SORT_ORDER:
      return { activeSort: action.order, isFetchingFilters: true };

    case types.STORE_TAB_SELECTED:
      return { errorMessage: null };
    case types.STORE_STACK_DID_MOUNT:
      return { storeStackDidMount: true };
    case types.STORE_STACK_DID_UNMOUNT:
      return { storeStackDidMount: false };

    case types.LIST_SPONSORED_CATEGORY_STORES_REQUEST:
      return withSlots(state, action.categoryId, true);
    case types.LIST_SPONSORED_CATEGORY_STORES_SUCCESS:
      return withSlots(state, action.categoryId, false, action.ads);
    case types.LIST_SPONSORED_CATEGORY_STORES_FAILURE:
      return withSlots(state, action.categoryId, false);
    default:
      return undefined;
  }
};

export const storeReducer = inEachPlace(
  reducerOf(initialState, reduce),
  startSearch(['has_in_store']),
);
