/*
 * Turns the storefront request actions into calls to the back end, whose outcome comes back as the
 * success or failure action named in each request. One watcher per action type starts the matching
 * saga. Where the reducer must tell an old answer from a new one, the store's id is sent along
 * with the outcome.
 */
import { EXTERNAL_REQUEST, MOBILE_API_PROXY_REQUEST } from '#/core/requests/actionTypes';
import { apiEndpoints } from '#/core/requests/apiEndpoints';
import { request } from '#/core/requests/request';
import { select, takeLatest } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import { getFavorites } from '#/features/shopping/favorites/selectors';
import { getDirectoryRequestType } from '#/features/shopping/stores/getDirectoryRequestType';
import * as types from './actions';

type OfStore = { storeId: string };

function* doFetchStore({ storeId }: OfStore): Saga {
  // An empty id has nothing to look up, so no call is made.
  if (!storeId) return;
  // The kind of request is picked from the state. The favourites are read before the call goes
  // out, so the reducer joins the store with those of that moment.
  yield* request({
    type: yield* select(getDirectoryRequestType),
    apiFunction: apiEndpoints.doFetchStoreById,
    apiArgumentsArray: [storeId],
    successType: types.FETCH_STORE_SUCCESS,
    successArgs: { favorites: yield* select(getFavorites) },
    failureType: types.FETCH_STORE_FAILURE,
  });
}

function* doFetchStorefrontIdList(): Saga {
  yield* request({
    type: EXTERNAL_REQUEST,
    apiFunction: apiEndpoints.deFetchStorefrontsIdList,
    successType: types.FETCH_STOREFRONT_STORE_ID_LIST_SUCCESS,
    failureType: types.FETCH_STOREFRONT_STORE_ID_LIST_FAILED,
  });
}

function* doFetchStorefrontFromStorefrontManager({ storeId }: OfStore): Saga {
  if (!storeId) return;
  // The id goes with the failure as well as the success: a late failure for the previous store
  // would otherwise lower the loading flag and record an error for the open one.
  yield* request({
    type: EXTERNAL_REQUEST,
    apiFunction: apiEndpoints.doFetchStorefrontFromStorefrontMangerById,
    apiArgumentsArray: [storeId],
    successType: types.FETCH_STOREFRONT_FROM_STOREFRONT_MANAGER_SUCCESS,
    successArgs: { storeId },
    failureType: types.FETCH_STOREFRONT_FROM_STOREFRONT_MANAGER_FAILURE,
    failureArgs: { storeId },
  });
}

function* doFetchPersonalizedProductSets({ storeId }: OfStore): Saga {
  if (!storeId) return;
  // The id is passed both ways here too, for the same check, but the call goes through the mobile
  // API proxy instead of straight to an external service.
  yield* request({
    type: MOBILE_API_PROXY_REQUEST,
    apiFunction: apiEndpoints.doFetchPersonalizedProductSetsById,
    apiArgumentsArray: [storeId],
    successType: types.FETCH_PERSONALIZED_PRODUCT_SETS_SUCCESS,
    successArgs: { storeId },
    failureType: types.FETCH_PERSONALIZED_PRODUCT_SETS_FAILURE,
    failureArgs: { storeId },
  });
}

export function* storefrontsRoot(): Saga {
  // `takeLatest` cancels the saga still running for the same action type, and leaves those of
  // other types alone. That doesn't replace the reducer's check of ids, since a late answer can
  // still be dispatched, as flow.test.ts shows.
  yield* takeLatest(types.FETCH_STORE_REQUEST, doFetchStore);
  yield* takeLatest(types.FETCH_STOREFRONT_STORE_ID_LIST_REQUEST, doFetchStorefrontIdList);
  yield* takeLatest(
    types.FETCH_STOREFRONT_FROM_STOREFRONT_MANAGER_REQUEST,
    doFetchStorefrontFromStorefrontManager,
  );
  yield* takeLatest(types.FETCH_PERSONALIZED_PRODUCT_SETS_REQUEST, doFetchPersonalizedProductSets);
}
