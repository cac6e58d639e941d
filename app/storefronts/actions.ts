/*
 * Defines the action types for storefronts, their ads and single stores, and ties each type to the
 * fields its action carries. Creators pass a type and its fields to action.
 */
import type { AdDecisionResponse } from '../../platform/adDecisions.types';
import type { FavoritesMap } from '../favorites/types';
import { action, type Failure, type NoFields, type Success } from '../state/actions';
import type { StoreAnswer } from '../stores/answers';

export const FETCH_STOREFRONT_STORE_ID_LIST_REQUEST =
  'storefronts/FETCH_STOREFRONT_STORE_ID_LIST_REQUEST';

export const FETCH_STOREFRONT_ADS_REQUEST = 'storefronts/FETCH_STOREFRONT_ADS_REQUEST';
export const FETCH_STOREFRONT_ADS_SUCCESS = 'storefronts/FETCH_STOREFRONT_ADS_SUCCESS';
export const FETCH_STOREFRONT_ADS_FAILURE = 'storefronts/FETCH_STOREFRONT_ADS_FAILURE';

export const FETCH_STORE_REQUEST = 'storefronts/FETCH_STORE_REQUEST';
export const FETCH_STORE_SUCCESS = 'storefronts/FETCH_STORE_SUCCESS';
export const FETCH_STORE_FAILURE = 'storefronts/FETCH_STORE_FAILURE';

/**
 * Merges these entries into the ActionFields of the shared actions module. The computed keys need
 * the constants' literal types, so annotating a constant as string would break them. A new action
 * type needs its entry here as well.
 */
declare module '../state/actions' {
  interface ActionFields {
    [FETCH_STORE_REQUEST]: { storeId: string };
    /**
     * The favourites travel with the answer as an optional extra, put there by the saga that
     * fetches the store.
     */
    [FETCH_STORE_SUCCESS]: Success<StoreAnswer> & { favorites?: FavoritesMap };
    [FETCH_STORE_FAILURE]: Failure;
    [FETCH_STOREFRONT_STORE_ID_LIST_REQUEST]: NoFields;
    [FETCH_STOREFRONT_ADS_REQUEST]: { storeId: string };
    [FETCH_STOREFRONT_ADS_SUCCESS]: { events: AdDecisionResponse };
    [FETCH_STOREFRONT_ADS_FAILURE]: Failure;
  }
}

export const fetchStorefrontIdList = () => action(FETCH_STOREFRONT_STORE_ID_LIST_REQUEST);

export const fetchStore = (storeId: string) => action(FETCH_STORE_REQUEST, { storeId });
