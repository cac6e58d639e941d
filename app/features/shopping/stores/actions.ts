/*
 * Defines the action types for listing, searching, filtering and sorting stores, the fields each
 * type carries, and creators for those that are dispatched by call. Most lists follow a request,
 * success and failure triple: the request names what is wanted, the success brings the answer and
 * often repeats the category it belongs to. The types are tied to their fields by extending
 * ActionFields, which lets `action` check a creator's arguments. No failure type has a creator
 * here. Apart from storeTabSelected, the creators do nothing but build their action.
 */
import { analyticsTracker } from '#/core/analytics/facade';
import { action, type Failure, type NoFields, type Success } from '#/core/state/actions';
import type { OfPlace } from '#/features/shopping/search/shopAndInStore';
import type { StoresAnswer } from './answers';
import type { ListedCategory, SponsoredSlots, StoreFilter, StoreSortOption } from './types';

type OfCategory = { category: ListedCategory };
/**
 * Requests for builder and storefront categories need a slug; the matching successes do with a
 * plain ListedCategory.
 */
type NamedCategory = ListedCategory & { slug: string };

/** The number tells an answer that a newer search has overtaken. */
type OfSearch = OfPlace & { searchNumber?: number };

/**
 * What a caller may pass to searchStoresRequest. The two switches are optional here but required
 * in the action, as the creator fills them in.
 */
interface StoreSearch {
  query: string;
  httpCorrelationId?: string | null;
  autocomplete?: boolean;
  applyFilters?: boolean;
}

/**
 * These constants serve as keys of ActionFields below, so each must keep its literal type:
 * annotating one as string would break the declaration. The values must also differ from one
 * another, or two actions would share one entry.
 */
export const PRELOAD_STORES = 'store/PRELOAD_STORES';
export const STORE_STACK_DID_MOUNT = 'STORE_STACK_DID_MOUNT';
export const STORE_STACK_DID_UNMOUNT = 'STORE_STACK_DID_UNMOUNT';
export const STORE_TAB_SELECTED = 'store/STORE_TAB_SELECTED';

export const LIST_CATEGORY_STORES_REQUEST = 'store/LIST_CATEGORY_STORES_REQUEST';
export const LIST_CATEGORY_STORES_SUCCESS = 'store/LIST_CATEGORY_STORES_SUCCESS';
export const LIST_CATEGORY_STORES_FAILURE = 'store/LIST_CATEGORY_STORES_FAILURE';

export const LIST_BUILDER_CATEGORY_STORES_REQUEST = 'store/LIST_BUILDER_CATEGORY_STORES_REQUEST';
export const LIST_BUILDER_CATEGORY_STORES_SUCCESS = 'store/LIST_BUILDER_CATEGORY_STORES_SUCCESS';
export const LIST_BUILDER_CATEGORY_STORES_FAILURE = 'store/LIST_BUILDER_CATEGORY_STORES_FAILURE';

export const LIST_STOREFRONT_STORES_REQUEST = 'store/LIST_STOREFRONT_STORES_REQUEST';
export const LIST_STOREFRONT_STORES_SUCCESS = 'store/LIST_STOREFRONT_STORES_SUCCESS';
export const LIST_STOREFRONT_STORES_FAILURE = 'store/LIST_STOREFRONT_STORES_FAILURE';

export const LIST_CATEGORY_FEATURED_STORES_REQUEST = 'store/LIST_CATEGORY_FEATURED_STORES_REQUEST';
export const LIST_CATEGORY_FEATURED_STORES_SUCCESS = 'store/LIST_CATEGORY_FEATURED_STORES_SUCCESS';
export const LIST_CATEGORY_FEATURED_STORES_FAILURE = 'store/LIST_CATEGORY_FEATURED_STORES_FAILURE';

export const LIST_RECOMMENDED_STORES_REQUEST = 'store/LIST_RECOMMENDED_STORES_REQUEST';
export const LIST_RECOMMENDED_STORES_SUCCESS = 'store/LIST_RECOMMENDED_STORES_SUCCESS';
export const LIST_RECOMMENDED_STORES_FAILURE = 'store/LIST_RECOMMENDED_STORES_FAILURE';

export const LIST_RECOMMENDED_IN_STORE_STORES_REQUEST =
  'store/LIST_RECOMMENDED_IN_STORE_STORES_REQUEST';
export const LIST_RECOMMENDED_IN_STORE_STORES_SUCCESS =
  'store/LIST_RECOMMENDED_IN_STORE_STORES_SUCCESS';
export const LIST_RECOMMENDED_IN_STORE_STORES_FAILURE =
  'store/LIST_RECOMMENDED_IN_STORE_STORES_FAILURE';

export const SEARCH_STORES_REQUEST = 'store/SEARCH_STORES_REQUEST';
export const SEARCH_STORES_SUCCESS = 'store/SEARCH_STORES_SUCCESS';
export const SEARCH_STORES_FAILURE = 'store/SEARCH_STORES_FAILURE';
export const SEARCH_STORES_PAGINATE = 'store/SEARCH_STORES_PAGINATE';
export const SEARCH_STORES_AUTOCOMPLETE_SUCCESS = 'store/SEARCH_STORES_AUTOCOMPLETE_SUCCESS';

export const FETCH_STORES_REQUEST = 'store/FETCH_STORES_REQUEST';
export const FETCH_STORES_SUCCESS = 'store/FETCH_STORES_SUCCESS';
export const FETCH_STORES_FAILURE = 'store/FETCH_STORES_FAILURE';

export const TRENDING_DEALS_STORES_FETCH_REQUEST = 'store/TRENDING_DEALS_STORES_FETCH_REQUEST';
export const TRENDING_DEALS_STORES_FETCH_SUCCESS = 'store/TRENDING_DEALS_STORES_FETCH_SUCCESS';
export const TRENDING_DEALS_STORES_FETCH_FAILURE = 'store/TRENDING_DEALS_STORES_FETCH_FAILURE';

export const TOGGLE_FILTER = 'store/TOGGLE_FILTER';
export const CLEAR_FILTERS = 'store/CLEAR_FILTERS';
export const SET_SORT_ORDER = 'store/SET_SORT_ORDER';

/**
 * Mind the plural: this request takes no fields, while the singular one below names a category by
 * its id. The success and failure types exist for the singular form.
 */
export const LIST_SPONSORED_CATEGORIES_STORES_REQUEST =
  'store/LIST_SPONSORED_CATEGORIES_STORES_REQUEST';
export const LIST_SPONSORED_CATEGORY_STORES_REQUEST =
  'store/LIST_SPONSORED_CATEGORY_STORES_REQUEST';
export const LIST_SPONSORED_CATEGORY_STORES_SUCCESS =
  'store/LIST_SPONSORED_CATEGORY_STORES_SUCCESS';
export const LIST_SPONSORED_CATEGORY_STORES_FAILURE =
  'store/LIST_SPONSORED_CATEGORY_STORES_FAILURE';

/**
 * Merges these entries into the interface of the core module, so a new action needs both a
 * constant above and an entry here. NoFields marks an action that is its type alone.
 */
declare module '#/core/state/actions' {
  interface ActionFields {
    [PRELOAD_STORES]: { data?: { onRegister?: boolean } };
    [STORE_STACK_DID_MOUNT]: NoFields;
    [STORE_STACK_DID_UNMOUNT]: NoFields;
    [STORE_TAB_SELECTED]: { tab: string };
    [LIST_CATEGORY_STORES_REQUEST]: OfCategory & { pagination: boolean };
    /**
     * Besides the answer it carries the category and whether this was a further page. askedWith
     * holds the filters and sort order of the request, so that an answer can be told from one
     * asked for under other settings.
     */
    [LIST_CATEGORY_STORES_SUCCESS]: Success<StoresAnswer> &
      OfCategory &
      OfPlace & {
        pagination: boolean;
        askedWith?: { filters: StoreFilter[]; sort: StoreSortOption };
      };
    [LIST_CATEGORY_STORES_FAILURE]: Failure;
    [LIST_BUILDER_CATEGORY_STORES_REQUEST]: { category: NamedCategory };
    [LIST_BUILDER_CATEGORY_STORES_SUCCESS]: Success<StoresAnswer> & OfCategory;
    [LIST_BUILDER_CATEGORY_STORES_FAILURE]: Failure;
    [LIST_STOREFRONT_STORES_REQUEST]: { category: NamedCategory };
    [LIST_STOREFRONT_STORES_SUCCESS]: Success<StoresAnswer> & OfCategory;
    [LIST_STOREFRONT_STORES_FAILURE]: Failure;
    [LIST_CATEGORY_FEATURED_STORES_REQUEST]: NoFields;
    /**
     * The request has no fields, so the category comes with the answer.
     */
    [LIST_CATEGORY_FEATURED_STORES_SUCCESS]: Success<StoresAnswer> & OfCategory;
    [LIST_CATEGORY_FEATURED_STORES_FAILURE]: Failure;
    [LIST_RECOMMENDED_STORES_REQUEST]: NoFields;
    [LIST_RECOMMENDED_STORES_SUCCESS]: Success<StoresAnswer> & { meta?: string };
    [LIST_RECOMMENDED_STORES_FAILURE]: Failure;
    /**
     * The position is required, the radius optional.
     */
    [LIST_RECOMMENDED_IN_STORE_STORES_REQUEST]: {
      latitude: number;
      longitude: number;
      radius?: number;
    };
    [LIST_RECOMMENDED_IN_STORE_STORES_SUCCESS]: Success<StoresAnswer> & { meta?: string };
    [LIST_RECOMMENDED_IN_STORE_STORES_FAILURE]: Failure;
    /**
     * Joining the optional switches with required ones makes them required, so whoever handles the
     * action need not know the defaults.
     */
    [SEARCH_STORES_REQUEST]: StoreSearch & { autocomplete: boolean; applyFilters: boolean };
    [SEARCH_STORES_SUCCESS]: Success<StoresAnswer> & OfSearch & { pagination?: boolean };
    /**
     * A failure carries the search number too, so a late failure can be told from that of the
     * current search.
     */
    [SEARCH_STORES_FAILURE]: Failure & OfSearch;
    /**
     * Carries no query: whoever handles it has to know the search under way.
     */
    [SEARCH_STORES_PAGINATE]: NoFields;
    [SEARCH_STORES_AUTOCOMPLETE_SUCCESS]: Success<StoresAnswer> &
      OfSearch & { pagination?: boolean };
    [FETCH_STORES_REQUEST]: NoFields;
    [FETCH_STORES_SUCCESS]: Success<StoresAnswer> & { favorites?: unknown };
    [FETCH_STORES_FAILURE]: Failure;
    [TRENDING_DEALS_STORES_FETCH_REQUEST]: { storeIds: readonly (string | number)[] };
    [TRENDING_DEALS_STORES_FETCH_SUCCESS]: Success<StoresAnswer>;
    [TRENDING_DEALS_STORES_FETCH_FAILURE]: Failure;
    [TOGGLE_FILTER]: { filter: StoreFilter };
    [CLEAR_FILTERS]: NoFields;
    [SET_SORT_ORDER]: { order: StoreSortOption };
    [LIST_SPONSORED_CATEGORIES_STORES_REQUEST]: NoFields;
    [LIST_SPONSORED_CATEGORY_STORES_REQUEST]: { categoryId: string | number };
    /**
     * Brings ads instead of a StoresAnswer, with the categoryId to file them under.
     */
    [LIST_SPONSORED_CATEGORY_STORES_SUCCESS]: {
      categoryId: string | number;
      ads: SponsoredSlots['storeAds'];
    };
    /**
     * Names the category that failed and, unlike the other failures, is not typed as Failure.
     */
    [LIST_SPONSORED_CATEGORY_STORES_FAILURE]: { categoryId: string | number };
  }
}

/**
 * The empty object is enough, as `data` is optional for this type.
 */
export const preloadStores = () => action(PRELOAD_STORES, {});

export const storeStackDidMount = () => action(STORE_STACK_DID_MOUNT);

export const storeStackDidUnmount = () => action(STORE_STACK_DID_UNMOUNT);

/**
 * Calling this sends the tracking event at once, before the action is dispatched, so call it once
 * per change of tab and not while drawing.
 */
export const storeTabSelected = (tab: string) => {
  analyticsTracker.fbTrackEvent('tab_change_stores', { tab });
  return action(STORE_TAB_SELECTED, { tab });
};

/**
 * Asks for a first page unless told otherwise.
 */
export const listCategoryStores = (category: ListedCategory, pagination = false) =>
  action(LIST_CATEGORY_STORES_REQUEST, { category, pagination });

export const listBuilderCategoryStores = (category: NamedCategory) =>
  action(LIST_BUILDER_CATEGORY_STORES_REQUEST, { category });

export const listStorefrontStores = (category: NamedCategory) =>
  action(LIST_STOREFRONT_STORES_REQUEST, { category });

/**
 * Defaults replace undefined only. { query: 'shoes' } gives autocomplete false and applyFilters
 * true, with httpCorrelationId undefined; a null httpCorrelationId stays null.
 */
export const searchStoresRequest = ({
  query,
  httpCorrelationId,
  autocomplete = false,
  applyFilters = true,
}: StoreSearch) =>
  action(SEARCH_STORES_REQUEST, { query, httpCorrelationId, autocomplete, applyFilters });

/**
 * The searchNumber is not set by this creator, so an action made here cannot be matched to a
 * search by number.
 */
export const searchStoresSuccess = (data: StoresAnswer, pagination = false) =>
  action(SEARCH_STORES_SUCCESS, { data, pagination });

/**
 * Same fields as searchStoresSuccess under a type of its own, which keeps autocomplete answers
 * apart from full results.
 */
export const searchStoresAutocompleteSuccess = (data: StoresAnswer, pagination = false) =>
  action(SEARCH_STORES_AUTOCOMPLETE_SUCCESS, { data, pagination });

export const searchStoresPaginate = () => action(SEARCH_STORES_PAGINATE);

/**
 * Ids may be strings or numbers and are passed on as they are.
 */
export const trendingDealStoresFetch = (storeIds: readonly (string | number)[]) =>
  action(TRENDING_DEALS_STORES_FETCH_REQUEST, { storeIds });

export const toggleFilter = (filter: StoreFilter) => action(TOGGLE_FILTER, { filter });

export const clearFilters = () => action(CLEAR_FILTERS);

/**
 * The field is named `order` here, while askedWith calls the same kind of value `sort`.
 */
export const setSortOrder = (order: StoreSortOption) => action(SET_SORT_ORDER, { order });

export const listSponsoredCategoryStores = (categoryId: string | number) =>
  action(LIST_SPONSORED_CATEGORY_STORES_REQUEST, { categoryId });

/**
 * Makes the success action that answers listSponsoredCategoryStores; pass the same categoryId,
 * since it is the one link between the two.
 */
export const setSponsoredCategoryStores = (
  categoryId: string | number,
  ads: SponsoredSlots['storeAds'],
) => action(LIST_SPONSORED_CATEGORY_STORES_SUCCESS, { categoryId, ads });
