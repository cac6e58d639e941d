/*
 * Fetches one store by id and reports the outcome as a success or failure action. A newer request
 * cancels the one still running, so the latest asked for wins.
 */
import { getFavorites } from '../favorites/selectors';
import { apiEndpoints } from '../requests/apiEndpoints';
import { request } from '../requests/request';
import { select, takeLatest } from '../state/effects';
import type { Saga } from '../state/types';
import { getDirectoryRequestType } from '../stores/getDirectoryRequestType';
import {
  FETCH_STORE_FAILURE,
  FETCH_STORE_REQUEST,
  FETCH_STORE_SUCCESS,
  type fetchStore,
} from './actions';

/**
 * An empty id ends here without any action. The favourites are read before the request starts, so
 * later changes to them aren't in successArgs.
 */
function* doFetchStore({ storeId }: ReturnType<typeof fetchStore>): Saga {
  if (!storeId) return;
  yield* request({
    type: yield* select(getDirectoryRequestType),
    apiFunction: apiEndpoints.doFetchStoreById,
    apiArgumentsArray: [storeId],
    successType: FETCH_STORE_SUCCESS,
    successArgs: { favorites: yield* select(getFavorites) },
    failureType: FETCH_STORE_FAILURE,
  });
}

export function* storefrontsRoot(): Saga {
  yield* takeLatest(FETCH_STORE_REQUEST, doFetchStore);
}
