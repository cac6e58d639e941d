import { action, type Failure, type NoFields, type Success } from '#/core/state/actions';
import type { FavoritesMap } from '#/features/shopping/favorites/types';
import type { StoreAnswer } from '#/features/shopping/stores/answers';
import type { AdDecisionResponse } from '#/platform/services/adDecisions.types';
import type {
  ProductSetAnswer,
  StorefrontAnswer,
  StorefrontFlagEntry,
  StorefrontListAnswer,
} from './types';

export const FETCH_STORE_REQUEST = 'storefronts/FETCH_STORE_REQUEST';
export const FETCH_STORE_SUCCESS = 'storefronts/FETCH_STORE_SUCCESS';
export const FETCH_STORE_FAILURE = 'storefronts/FETCH_STORE_FAILURE';

export const FETCH_STOREFRONT_STORE_ID_LIST_REQUEST =
  'storefronts/FETCH_STOREFRONT_STORE_ID_LIST_REQUEST';
export const FETCH_STOREFRONT_STORE_ID_LIST_SUCCESS =
  'storefronts/FETCH_STOREFRONT_STORE_ID_LIST_SUCCESS';
export const FETCH_STOREFRONT_STORE_ID_LIST_FAILED =
  'storefronts/FETCH_STOREFRONT_STORE_ID_LIST_FAILED';

export const FETCH_STOREFRONT_FROM_STOREFRONT_MANAGER_REQUEST =
  'storefronts/FETCH_STOREFRONT_FROM_STOREFRONT_MANAGER_REQUEST';
export const FETCH_STOREFRONT_FROM_STOREFRONT_MANAGER_SUCCESS =
  'storefronts/FETCH_STOREFRONT_FROM_STOREFRONT_MANAGER_SUCCESS';
export const FETCH_STOREFRONT_FROM_STOREFRONT_MANAGER_FAILURE =
  'storefronts/FETCH_STOREFRONT_FROM_STOREFRONT_MANAGER_FAILURE';

export const FETCH_PERSONALIZED_PRODUCT_SETS_REQUEST =
  'storefronts/FETCH_PERSONALIZED_PRODUCT_SETS_REQUEST';
export const FETCH_PERSONALIZED_PRODUCT_SETS_SUCCESS =
  'storefronts/FETCH_PERSONALIZED_PRODUCT_SETS_SUCCESS';
export const FETCH_PERSONALIZED_PRODUCT_SETS_FAILURE =
  'storefronts/FETCH_PERSONALIZED_PRODUCT_SETS_FAILURE';

export const FETCH_STOREFRONT_ADS_REQUEST = 'storefronts/FETCH_STOREFRONT_ADS_REQUEST';
export const FETCH_STOREFRONT_ADS_SUCCESS = 'storefronts/FETCH_STOREFRONT_ADS_SUCCESS';
export const FETCH_STOREFRONT_ADS_FAILURE = 'storefronts/FETCH_STOREFRONT_ADS_FAILURE';

export const FILL_COMBINED_STOREFRONT_DATA = 'fill_combined_storefront_data';
export const CLEAR_STOREFRONT_RESULTS = 'storefronts/CLEAR_STOREFRONT_RESULTS';

type OfStore = { storeId: string };

declare module '#/core/state/actions' {
  interface ActionFields {
    [FETCH_STORE_REQUEST]: OfStore;
    [FETCH_STORE_SUCCESS]: Success<StoreAnswer> & { favorites?: FavoritesMap };
    [FETCH_STORE_FAILURE]: Failure;
    [FETCH_STOREFRONT_STORE_ID_LIST_REQUEST]: NoFields;
    [FETCH_STOREFRONT_STORE_ID_LIST_SUCCESS]: Success<StorefrontListAnswer>;
    [FETCH_STOREFRONT_STORE_ID_LIST_FAILED]: Failure;
    [FETCH_STOREFRONT_FROM_STOREFRONT_MANAGER_REQUEST]: OfStore;
    [FETCH_STOREFRONT_FROM_STOREFRONT_MANAGER_SUCCESS]: Success<StorefrontAnswer> & OfStore;
    [FETCH_STOREFRONT_FROM_STOREFRONT_MANAGER_FAILURE]: Failure & Partial<OfStore>;
    [FETCH_PERSONALIZED_PRODUCT_SETS_REQUEST]: OfStore;
    [FETCH_PERSONALIZED_PRODUCT_SETS_SUCCESS]: Success<ProductSetAnswer> & OfStore;
    [FETCH_PERSONALIZED_PRODUCT_SETS_FAILURE]: Failure & Partial<OfStore>;
    [FETCH_STOREFRONT_ADS_REQUEST]: OfStore;
    [FETCH_STOREFRONT_ADS_SUCCESS]: { events: AdDecisionResponse };
    [FETCH_STOREFRONT_ADS_FAILURE]: Failure;
    [FILL_COMBINED_STOREFRONT_DATA]: { data: StorefrontFlagEntry };
    [CLEAR_STOREFRONT_RESULTS]: NoFields;
  }
}

export const fetchStore = (storeId: string) => action(FETCH_STORE_REQUEST, { storeId });

export const fetchStorefrontIdList = () => action(FETCH_STOREFRONT_STORE_ID_LIST_REQUEST);

export const fetchStorefrontFromStorefrontManager = (storeId: string) =>
  action(FETCH_STOREFRONT_FROM_STOREFRONT_MANAGER_REQUEST, { storeId });

export const fetchPersonalizedProductSets = (storeId: string) =>
  action(FETCH_PERSONALIZED_PRODUCT_SETS_REQUEST, { storeId });

export const fetchStoreFrontAds = (storeId: string) =>
  action(FETCH_STOREFRONT_ADS_REQUEST, { storeId });

export const setStorefrontAds = (events: AdDecisionResponse) =>
  action(FETCH_STOREFRONT_ADS_SUCCESS, { events });

export const fillCombinedStorefrontData = (data: StorefrontFlagEntry) =>
  action(FILL_COMBINED_STOREFRONT_DATA, { data });

export const clearStorefrontResults = () => action(CLEAR_STOREFRONT_RESULTS);
