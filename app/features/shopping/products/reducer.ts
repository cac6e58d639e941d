import isEqual from 'fast-deep-equal';

import { PRODUCT_SEARCH_PAGE_SIZE } from '#/core/config/shopDirectory';
import { getErrorCodeFromAction } from '#/core/errors/errorMessages';
import { t } from '#/core/i18n/I18n';
import type { AppAction } from '#/core/state/actions';
import {
  CLEAR_SEARCH_RESULTS,
  SEARCH_BOX_TYPING_REQUEST_COMPLETE,
} from '#/features/shopping/search/actions';
import { inEachPlace } from '#/features/shopping/search/shopAndInStore';
import { CLEAR_FILTERS } from '#/features/shopping/stores/actions';
import * as types from './actions';
import { shapeRecommendedCollectionsResponse } from './shapeCollection';
import { productsStateFromResponse } from './shapeProduct';
import type { NestedProductCollection, ProductsAnswer, ProductsState } from './types';

const NO_LIST_LOADING = {
  isFetching: false,
  isFetchingInitial: false,
  isFetchingPagination: false,
};
const NO_LIST_ERROR = { errorKey: null, errorMessage: null };
const NO_SEARCH_LOADING = { isFetchingSearch: false, isFetchingSearchPagination: false };
const NO_SEARCH = {
  ...NO_SEARCH_LOADING,
  listedSearch: null,
  searchResultIds: [],
  searchAvailableFilters: {},
  searchActiveFilters: {},
  searchResultsOffset: 0,
  searchResultsTotal: null,
  searchError: false,
};
const SEARCH_START = { ...NO_SEARCH, searchNumber: 0, precursorAction: null };

const initialState: ProductsState = {
  ...NO_LIST_LOADING,
  ...NO_LIST_ERROR,
  ...SEARCH_START,
  isFetchingProducts: false,
  hasDoneFirstFetch: {},
  fetchedIds: {},
  links: {},
  items: {},
  categoryActiveFilters: {},
  categoryLists: {},
  askedCategoryId: null,
  isFetchingFilters: false,
  activeFilters: [],
  activeSort: 'relevance',
  collectionName: null,
  recommendedCollections: [],
  isFetchingRecommendedCollections: false,
  isProductCollectionError: false,
  showProductsEducationModal: false,
};

const withProducts = (state: ProductsState, key: string, data: ProductsAnswer, append = false) => {
  const { productItems, fetchedIds } = productsStateFromResponse(
    key,
    data,
    state.items,
    state.fetchedIds,
    append,
  );
  return { ...state, items: productItems, fetchedIds };
};

const withList = (state: ProductsState, key: string, data: ProductsAnswer, append: boolean) => ({
  ...withProducts(state, key, data, append),
  links: { ...state.links, [key]: data.links },
  hasDoneFirstFetch: {
    ...state.hasDoneFirstFetch,
    [key]: { filters: state.activeFilters, sort: state.activeSort },
  },
  isFetching: false,
  isFetchingPagination: false,
});

const withUpdatedTag = (parent: NestedProductCollection, id: string, showUpdatedTag: boolean) => ({
  ...parent,
  collections: parent.collections.map(child =>
    child.id === id ? { ...child, showUpdatedTag } : child,
  ),
});

const idsOf = ({ data }: ProductsAnswer) => data.map(({ id }) => id);

const productSearch = (state: ProductsState, action: AppAction): ProductsState => {
  switch (action.type) {
    case types.SEARCH_PRODUCTS_REQUEST:
      return {
        ...state,
        searchNumber: state.searchNumber + 1,
        isFetchingSearch: true,
        searchError: false,
      };
    case types.SEARCH_PRODUCTS_SUCCESS:
      if (action.search.number !== state.searchNumber) return state;
      return {
        ...withProducts(state, 'search', action.data),
        ...NO_SEARCH_LOADING,
        listedSearch: action.search,
        searchResultIds: idsOf(action.data),
        searchAvailableFilters: action.data.meta?.available_filters ?? {},
        searchResultsTotal: action.data.meta?.total ?? null,
        searchResultsOffset: PRODUCT_SEARCH_PAGE_SIZE,
        searchError: false,
      };
    case types.SEARCH_PRODUCTS_PAGINATE_REQUEST:
      if (!state.listedSearch) return state;
      return { ...state, isFetchingSearchPagination: true, searchError: false };
    case types.SEARCH_PRODUCTS_PAGINATE_SUCCESS:
      if (action.search !== state.listedSearch) return state;
      return {
        ...withProducts(state, 'search', action.data),
        searchResultIds: [...state.searchResultIds, ...idsOf(action.data)],
        searchResultsOffset: state.searchResultsOffset + PRODUCT_SEARCH_PAGE_SIZE,
        isFetchingSearchPagination: false,
        searchError: false,
      };
    case types.SEARCH_PRODUCTS_FAILURE:
      if (action.search.number !== state.searchNumber) return state;
      return { ...state, ...NO_SEARCH_LOADING, searchError: true };
    case types.SEARCH_PRODUCTS_PAGINATE_FAILURE:
      if (action.search !== state.listedSearch) return state;
      return { ...state, ...NO_SEARCH_LOADING, searchError: true };
    case SEARCH_BOX_TYPING_REQUEST_COMPLETE:
      return { ...state, searchError: action.productRequestError };
    case types.SET_ACTIVE_PRODUCT_SEARCH_FILTERS:
      return { ...state, searchActiveFilters: action.filters };
    case CLEAR_FILTERS:
      return { ...state, searchActiveFilters: {} };
    case CLEAR_SEARCH_RESULTS:
      return { ...state, ...NO_SEARCH, searchNumber: state.searchNumber + 1 };
    case types.SET_PRODUCT_SEARCH_PRECURSOR_ACTION:
      return { ...state, precursorAction: action.kind };
    default:
      return state;
  }
};

const reduce = (
  state: ProductsState | undefined = initialState,
  action: AppAction,
): ProductsState => {
  switch (action.type) {
    case types.LIST_PRODUCTS_REQUEST:
      return { ...state, isFetchingProducts: true };
    case types.LIST_PRODUCTS_SUCCESS:
      return { ...withProducts(state, 'fetchedById', action.data), isFetchingProducts: false };
    case types.LIST_PRODUCTS_FAILURE:
      return { ...state, isFetchingProducts: false };

    case types.LIST_CATEGORY_PRODUCTS_REQUEST: {
      const { category, isFetchingInitial } = action;
      const last = state.askedCategoryId;
      const isNext = isFetchingInitial && last !== null && last !== category.id;
      return {
        ...state,
        ...NO_LIST_ERROR,
        // The last category may have been left without dropping them.
        categoryActiveFilters: isNext ? {} : state.categoryActiveFilters,
        askedCategoryId: category.id,
        isFetching: action.isFetching,
        isFetchingInitial,
        isFetchingPagination: action.pagination,
      };
    }
    case types.LIST_COLLECTION_PRODUCTS_REQUEST:
      return {
        ...state,
        ...NO_LIST_ERROR,
        isFetching: true,
        isFetchingPagination: action.pagination,
      };
    case types.LIST_CATEGORY_PRODUCTS_SUCCESS: {
      const { category, data, pagination, filters } = action;
      // Overtaken: whoever changed the filters lists again.
      if (!isEqual(filters, state.categoryActiveFilters)) return state;
      const availableFilters = data.meta?.available_filters ?? {};
      return {
        ...withList(state, category.id, data, pagination),
        categoryLists: { ...state.categoryLists, [category.id]: { filters, availableFilters } },
        searchAvailableFilters: availableFilters,
        isFetchingInitial: false,
      };
    }
    case types.LIST_COLLECTION_PRODUCTS_SUCCESS:
      return {
        ...withList(state, action.collectionId, action.data, action.pagination),
        // It may have the id of a category, whose list it has then replaced.
        categoryLists: { ...state.categoryLists, [action.collectionId]: undefined },
        collectionName: action.data.meta?.collection?.name ?? null,
      };
    case types.LIST_CATEGORY_PRODUCTS_FAILURE:
      return {
        ...state,
        ...NO_LIST_LOADING,
        errorKey: getErrorCodeFromAction(action),
        errorMessage: t('errors.default2'),
      };
    case types.SET_ACTIVE_PRODUCT_CATEGORY_FILTERS:
      return { ...state, categoryActiveFilters: action.filters };
    case types.CLEAR_CATEGORY_FILTERS:
      return { ...state, categoryActiveFilters: {} };

    case types.RECOMMENDED_PRODUCT_COLLECTION_REQUEST:
      return { ...state, isFetchingRecommendedCollections: true };
    case types.RECOMMENDED_PRODUCT_COLLECTION_REQUEST_SUCCESS:
      return {
        ...state,
        recommendedCollections: shapeRecommendedCollectionsResponse(
          action.recommendedCollectionsResponse,
        ),
        isFetchingRecommendedCollections: false,
        isProductCollectionError: false,
      };
    case types.RECOMMENDED_PRODUCT_COLLECTION_REQUEST_FAILURE:
      return { ...state, isFetchingRecommendedCollections: false, isProductCollectionError: true };
    case types.UPDATE_SHOW_PRODUCT_COLLECTION_UPDATED_TAG: {
      const [first, ...others] = state.recommendedCollections;
      if (!first) return state;
      const tagged = withUpdatedTag(first, action.id, action.show);
      return { ...state, recommendedCollections: [tagged, ...others] };
    }
    case types.UPDATE_SHOW_PRODUCTS_EDUCATION_MODAL:
      return { ...state, showProductsEducationModal: action.show };
    default:
      return productSearch(state, action);
  }
};

export const productsReducer = inEachPlace(reduce, SEARCH_START);
