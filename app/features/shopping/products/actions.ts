import { action, type Failure, type NoFields, type Success } from '#/core/state/actions';
import type { OfPlace } from '#/features/shopping/search/shopAndInStore';
import type {
  CollectionAnswer,
  CollectionItem,
  ProductFilterRecord,
  ProductsAnswer,
  ProductSearch,
  ProductSearchPrecursor,
} from './types';

export const LIST_PRODUCTS_REQUEST = 'products/LIST_PRODUCTS_REQUEST';
export const LIST_PRODUCTS_SUCCESS = 'products/LIST_PRODUCTS_SUCCESS';
export const LIST_PRODUCTS_FAILURE = 'products/LIST_PRODUCTS_FAILURE';
export const LIST_CATEGORY_PRODUCTS_REQUEST = 'products/LIST_CATEGORY_PRODUCTS_REQUEST';
export const LIST_CATEGORY_PRODUCTS_SUCCESS = 'products/LIST_CATEGORY_PRODUCTS_SUCCESS';
/** Also ends a collection's load that failed. */
export const LIST_CATEGORY_PRODUCTS_FAILURE = 'products/LIST_CATEGORY_PRODUCTS_FAILURE';
export const LIST_COLLECTION_PRODUCTS_REQUEST = 'products/LIST_COLLECTION_PRODUCTS_REQUEST';
export const LIST_COLLECTION_PRODUCTS_SUCCESS = 'products/LIST_COLLECTION_PRODUCTS_SUCCESS';
export const UPDATE_PRODUCT_FAVORITE = 'products/UPDATE_PRODUCT_FAVORITE';

export const RECOMMENDED_PRODUCT_COLLECTION_REQUEST = 'products/PRODUCT_COLLECTION_REQUEST';
export const RECOMMENDED_PRODUCT_COLLECTION_REQUEST_SUCCESS =
  'products/PRODUCT_COLLECTION_REQUEST_SUCCESS';
export const RECOMMENDED_PRODUCT_COLLECTION_REQUEST_FAILURE =
  'products/PRODUCT_COLLECTION_REQUEST_FAILURE';

export const CHECK_SHOW_PRODUCTS_EDUCATION_MODAL = 'products/CHECK_SHOW_PRODUCTS_EDUCATION_MODAL';
export const UPDATE_SHOW_PRODUCTS_EDUCATION_MODAL = 'products/UPDATE_SHOW_PRODUCTS_EDUCATION_MODAL';
export const CHECK_SHOW_PRODUCT_COLLECTION_UPDATED_TAG =
  'products/CHECK_SHOW_PRODUCT_COLLECTION_UPDATED_TAG';
export const UPDATE_SHOW_PRODUCT_COLLECTION_UPDATED_TAG =
  'products/UPDATE_SHOW_PRODUCT_COLLECTION_UPDATED_TAG';

export const TOGGLE_FILTER = 'products/TOGGLE_FILTER';
export const SET_ACTIVE_PRODUCT_CATEGORY_FILTERS = 'products/SET_ACTIVE_PRODUCT_CATEGORY_FILTERS';
export const CLEAR_CATEGORY_FILTERS = 'products/CLEAR_CATEGORY_FILTERS';

export const SEARCH_PRODUCTS_REQUEST = 'search/SEARCH_PRODUCTS_REQUEST';
export const SEARCH_PRODUCTS_SUCCESS = 'search/SEARCH_PRODUCTS_SUCCESS';
export const SEARCH_PRODUCTS_FAILURE = 'search/SEARCH_PRODUCTS_FAILURE';
export const SEARCH_PRODUCTS_PAGINATE_REQUEST = 'search/SEARCH_PRODUCTS_PAGINATE_REQUEST';
export const SEARCH_PRODUCTS_PAGINATE_SUCCESS = 'search/SEARCH_PRODUCTS_PAGINATE_SUCCESS';
export const SEARCH_PRODUCTS_PAGINATE_FAILURE = 'search/SEARCH_PRODUCTS_PAGINATE_FAILURE';
export const SET_ACTIVE_PRODUCT_SEARCH_FILTERS = 'search/SET_ACTIVE_PRODUCT_SEARCH_FILTERS';
export const SET_PRODUCT_SEARCH_PRECURSOR_ACTION = 'search/SET_PRODUCT_SEARCH_PRECURSOR_ACTION';

type Category = { id: string; slug: string };
type OfSearch = OfPlace & { search: ProductSearch };
type RecommendedAnswer = CollectionAnswer<CollectionItem[]>;

declare module '#/core/state/actions' {
  interface ActionFields {
    [LIST_PRODUCTS_REQUEST]: { ids: string[] };
    [LIST_PRODUCTS_SUCCESS]: Success<ProductsAnswer>;
    [LIST_PRODUCTS_FAILURE]: Failure;
    [LIST_CATEGORY_PRODUCTS_REQUEST]: {
      category: Category;
      pagination: boolean;
      isFetching: boolean;
      isFetchingInitial: boolean;
    };
    [LIST_CATEGORY_PRODUCTS_SUCCESS]: Success<ProductsAnswer> & {
      category: Category;
      pagination: boolean;
      filters: ProductFilterRecord;
    };
    [LIST_CATEGORY_PRODUCTS_FAILURE]: Failure;
    [LIST_COLLECTION_PRODUCTS_REQUEST]: { collectionId: string; slug: string; pagination: boolean };
    [LIST_COLLECTION_PRODUCTS_SUCCESS]: Success<ProductsAnswer> & {
      collectionId: string;
      pagination: boolean;
    };
    [UPDATE_PRODUCT_FAVORITE]: {
      payload: { id: string | number; entity: object; type: 'PRODUCT'; collectionId?: string };
    };
    [RECOMMENDED_PRODUCT_COLLECTION_REQUEST]: NoFields;
    [RECOMMENDED_PRODUCT_COLLECTION_REQUEST_SUCCESS]: {
      recommendedCollectionsResponse: RecommendedAnswer;
    };
    [RECOMMENDED_PRODUCT_COLLECTION_REQUEST_FAILURE]: Failure;
    [CHECK_SHOW_PRODUCTS_EDUCATION_MODAL]: NoFields;
    [UPDATE_SHOW_PRODUCTS_EDUCATION_MODAL]: { show: boolean };
    [CHECK_SHOW_PRODUCT_COLLECTION_UPDATED_TAG]: {
      collectionId: string;
      lastUpdated: string | null;
    };
    [UPDATE_SHOW_PRODUCT_COLLECTION_UPDATED_TAG]: { id: string; show: boolean };
    [TOGGLE_FILTER]: { filter: string };
    [SET_ACTIVE_PRODUCT_CATEGORY_FILTERS]: { filters: ProductFilterRecord };
    [CLEAR_CATEGORY_FILTERS]: NoFields;
    [SEARCH_PRODUCTS_REQUEST]: { applyFilters: boolean; isInStore: boolean };
    [SEARCH_PRODUCTS_SUCCESS]: Success<ProductsAnswer> & OfSearch;
    [SEARCH_PRODUCTS_FAILURE]: Failure & OfSearch;
    [SEARCH_PRODUCTS_PAGINATE_REQUEST]: NoFields;
    [SEARCH_PRODUCTS_PAGINATE_SUCCESS]: Success<ProductsAnswer> & OfSearch;
    [SEARCH_PRODUCTS_PAGINATE_FAILURE]: Failure & OfSearch;
    [SET_ACTIVE_PRODUCT_SEARCH_FILTERS]: { filters: ProductFilterRecord };
    [SET_PRODUCT_SEARCH_PRECURSOR_ACTION]: { kind: ProductSearchPrecursor };
  }
}

export const listProducts = (ids: string[]) => action(LIST_PRODUCTS_REQUEST, { ids });

export const listCategoryProducts = (
  category: Category,
  pagination = false,
  isFetching = true,
  isFetchingInitial = false,
) =>
  action(LIST_CATEGORY_PRODUCTS_REQUEST, { category, pagination, isFetching, isFetchingInitial });

export const listCollectionProducts = (collectionId: string, slug: string, pagination = false) =>
  action(LIST_COLLECTION_PRODUCTS_REQUEST, { collectionId, slug, pagination });

/** Neither a reducer nor a saga reads it. */
export const updateProductFavorite = (entity: { id: string | number }, collectionId?: string) =>
  action(UPDATE_PRODUCT_FAVORITE, {
    payload: { id: entity.id, entity, type: 'PRODUCT', collectionId },
  });

export const recommendedProductCollectionRequest = () =>
  action(RECOMMENDED_PRODUCT_COLLECTION_REQUEST);

export const recommendedProductCollectionSuccess = ({ data }: { data: RecommendedAnswer }) =>
  action(RECOMMENDED_PRODUCT_COLLECTION_REQUEST_SUCCESS, { recommendedCollectionsResponse: data });

export const recommendedProductCollectionFailure = (error: unknown) =>
  action(RECOMMENDED_PRODUCT_COLLECTION_REQUEST_FAILURE, { error });

export const checkShowProductsEducationModal = () => action(CHECK_SHOW_PRODUCTS_EDUCATION_MODAL);

export const updateShowProductsEducationModal = (show: boolean) =>
  action(UPDATE_SHOW_PRODUCTS_EDUCATION_MODAL, { show });

export const checkShowProductCollectionUpdatedTag = (
  collectionId: string,
  lastUpdated: string | null,
) => action(CHECK_SHOW_PRODUCT_COLLECTION_UPDATED_TAG, { collectionId, lastUpdated });

export const updateShowProductCollectionUpdatedTag = (id: string, show: boolean) =>
  action(UPDATE_SHOW_PRODUCT_COLLECTION_UPDATED_TAG, { id, show });

export const toggleFilter = (filter: string) => action(TOGGLE_FILTER, { filter });

export const setActiveProductCategoryFilters = (filters: ProductFilterRecord) =>
  action(SET_ACTIVE_PRODUCT_CATEGORY_FILTERS, { filters });

export const clearCategoryFilters = () => action(CLEAR_CATEGORY_FILTERS);

export const searchProductsRequest = ({ applyFilters = true, isInStore = false } = {}) =>
  action(SEARCH_PRODUCTS_REQUEST, { applyFilters, isInStore });

export const searchProductsPaginate = () => action(SEARCH_PRODUCTS_PAGINATE_REQUEST);

export const setActiveProductSearchFilters = (filters: ProductFilterRecord) =>
  action(SET_ACTIVE_PRODUCT_SEARCH_FILTERS, { filters });

export const setProductSearchPrecursor = (kind: ProductSearchPrecursor) =>
  action(SET_PRODUCT_SEARCH_PRECURSOR_ACTION, { kind });
