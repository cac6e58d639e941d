/*
 * Holds what the storefront screens fetch: a store, its storefront, suggested products and ads,
 * and the list of stores that have a storefront. Requests raise a loading flag and answers lower
 * it. Requests for the storefront, the suggestions and the ads also note their store's id, and for
 * the first two a later answer is compared with it, so that one for a store opened earlier changes
 * nothing.
 */
import { getErrorCodeFromAction } from '#/core/errors/errorMessages';
import { t } from '#/core/i18n/I18n';
import type { AppAction, Failure } from '#/core/state/actions';
import { adsStateFromResponse } from '#/features/shopping/ads/shapeAds';
import { getFavoriteIndexKey, SHOP_FAVORITE } from '#/features/shopping/favorites/constants';
import { shapeStoreResponse } from '#/features/shopping/stores/shapeStore';
import * as types from './actions';
import {
  shapeProductSetFromStorefrontManagerResponse,
  shapeStorefrontFromFlag,
  shapeStorefrontFromStorefrontManager,
} from './shapeStorefront';
import type { StorefrontsState } from './types';

/**
 * The ids of the stores last asked for and the error fields are absent here, so returning to this
 * state forgets them too.
 */
const initialState: StorefrontsState = {
  isFetchingStore: false,
  isFetchingAds: false,
  isFetchingStorefrontIdList: false,
  isFetchingPersonalizedProductSets: false,
  isFetchingStorefrontFromStorefrontManager: false,
  store: null,
  adEvents: {},
  personalizedProductSets: [],
  storefront: null,
  combinedStorefront: null,
  storefrontEntryList: null,
};

type FailedAction = Failure & { type: string };

/**
 * The key tells errors apart; the message is the same general one for all of them.
 */
const errorOf = (action: FailedAction) => ({
  errorKey: getErrorCodeFromAction(action),
  errorMessage: t('errors.default2'),
});

const withoutStore = (state: StorefrontsState, action: FailedAction) => ({
  ...state,
  isFetchingStore: false,
  store: null,
  ...errorOf(action),
});

/**
 * Both ids must be known and differ: after a request for '20007' an answer for '20003' is
 * overtaken. If either id is missing, the answer is let through.
 */
const isOvertaken = (lastAskedId: string | undefined, { storeId }: { storeId?: string }) =>
  lastAskedId !== undefined && storeId !== undefined && lastAskedId !== storeId;

export const storefrontsReducer = (state = initialState, action: AppAction): StorefrontsState => {
  switch (action.type) {
    case types.FETCH_STORE_REQUEST:
      return { ...state, isFetchingStore: true };
    case types.FETCH_STORE_SUCCESS: {
      // An answer without a store counts as a failure, though it arrives as a success and so has
      // no error to pass on.
      if (!action.data?.data) return withoutStore(state, { ...action, error: undefined });
      const store = shapeStoreResponse(action.data.data);
      // The favourites come along with the action, since a reducer can't read another slice. A
      // store that isn't among them gets undefined.
      const favorite = action.favorites?.[getFavoriteIndexKey(SHOP_FAVORITE, store.id)];
      return { ...state, isFetchingStore: false, store: { ...store, favorite } };
    }
    case types.FETCH_STORE_FAILURE:
      return withoutStore(state, action);

    case types.FETCH_PERSONALIZED_PRODUCT_SETS_REQUEST:
      // Null, unlike the empty array of the initial state, marks suggestions that were asked for
      // and haven't come.
      return {
        ...state,
        isFetchingPersonalizedProductSets: true,
        personalizedProductSets: null,
        personalizedStoreId: action.storeId,
      };
    case types.FETCH_PERSONALIZED_PRODUCT_SETS_SUCCESS:
      // Returns the same state, loading flag included, because the flag now belongs to the newer
      // request.
      if (isOvertaken(state.personalizedStoreId, action)) return state;
      return {
        ...state,
        isFetchingPersonalizedProductSets: false,
        personalizedProductSets: shapeProductSetFromStorefrontManagerResponse(
          action.data.data,
          action.storeId,
        ),
      };
    case types.FETCH_PERSONALIZED_PRODUCT_SETS_FAILURE:
      if (isOvertaken(state.personalizedStoreId, action)) return state;
      // The sets stay null from the request, and no error is recorded, unlike for the store or the
      // storefront.
      return { ...state, isFetchingPersonalizedProductSets: false };

    case types.FETCH_STOREFRONT_STORE_ID_LIST_REQUEST:
      return { ...state, isFetchingStorefrontIdList: true };
    case types.FETCH_STOREFRONT_STORE_ID_LIST_SUCCESS:
      return { ...state, isFetchingStorefrontIdList: false, storefrontEntryList: action.data.data };
    case types.FETCH_STOREFRONT_STORE_ID_LIST_FAILED:
      // The list from an earlier answer stays in use.
      return { ...state, isFetchingStorefrontIdList: false, ...errorOf(action) };

    case types.FETCH_STOREFRONT_FROM_STOREFRONT_MANAGER_REQUEST:
      // The previous storefront goes at once, so it isn't shown under the new store while the
      // answer is on its way.
      return {
        ...state,
        isFetchingStorefrontFromStorefrontManager: true,
        storefront: null,
        combinedStorefront: null,
        storefrontStoreId: action.storeId,
      };
    case types.FETCH_STOREFRONT_FROM_STOREFRONT_MANAGER_SUCCESS: {
      if (isOvertaken(state.storefrontStoreId, action)) return state;
      const storefront = shapeStorefrontFromStorefrontManager(action.data, action.storeId);
      // `combinedStorefront` is a shallow copy: a separate object whose nested values are shared
      // with `storefront`.
      return {
        ...state,
        isFetchingStorefrontFromStorefrontManager: false,
        storefront,
        combinedStorefront: { ...storefront },
        storefrontStoreId: action.storeId,
      };
    }
    case types.FETCH_STOREFRONT_FROM_STOREFRONT_MANAGER_FAILURE:
      if (isOvertaken(state.storefrontStoreId, action)) return state;
      return { ...state, isFetchingStorefrontFromStorefrontManager: false, ...errorOf(action) };

    case types.FETCH_STOREFRONT_ADS_REQUEST:
      // Asking again for the same store keeps its ads until the new ones come. For another store
      // they are emptied, so that a failure can't leave the last store's ads behind.
      return {
        ...state,
        isFetchingAds: true,
        adEvents: state.adsStoreId === action.storeId ? state.adEvents : initialState.adEvents,
        adsStoreId: action.storeId,
      };
    case types.FETCH_STOREFRONT_ADS_SUCCESS:
      return {
        ...state,
        isFetchingAds: false,
        adEvents: adsStateFromResponse(action.events.decisions),
      };
    case types.FETCH_STOREFRONT_ADS_FAILURE:
      return { ...state, isFetchingAds: false };

    case types.FILL_COMBINED_STOREFRONT_DATA:
      // Fills in the storefront from a flag's data instead of an answer. Noting the store's id
      // here means that a late answer for another store is dropped as well.
      return {
        ...state,
        combinedStorefront: shapeStorefrontFromFlag(action.data),
        storefrontStoreId: action.data.storeId,
      };
    case types.CLEAR_STOREFRONT_RESULTS:
      // The entry list covers all stores and not just the open one, so it outlives the clearing.
      return { ...initialState, storefrontEntryList: state.storefrontEntryList };
    default:
      return state;
  }
};
