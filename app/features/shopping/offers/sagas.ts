/*
 * Fetches an offer when its request action arrives and lets `request` report the result as a
 * success or failure action, which the reducer handles.
 */
import { SHOP_DIRECTORY_REQUEST } from '#/core/requests/actionTypes';
import { apiEndpoints } from '#/core/requests/apiEndpoints';
import { request } from '#/core/requests/request';
import { takeLatest } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import {
  GET_STORE_OFFER_FAILURE,
  GET_STORE_OFFER_REQUEST,
  GET_STORE_OFFER_SUCCESS,
  type getStoreOffer,
} from './actions';

function* doGetStoreOffer({ offerId }: ReturnType<typeof getStoreOffer>): Saga {
  yield* request({
    type: SHOP_DIRECTORY_REQUEST,
    apiFunction: apiEndpoints.doFetchStoreOffer,
    apiArgumentsArray: [offerId],
    successType: GET_STORE_OFFER_SUCCESS,
    successArgs: { offerId },
    failureType: GET_STORE_OFFER_FAILURE,
  });
}

/**
 * A newer request supersedes one still running, even when it asks for a different offer.
 */
export function* offersRoot(): Saga {
  yield* takeLatest(GET_STORE_OFFER_REQUEST, doGetStoreOffer);
}
