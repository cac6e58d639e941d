import { action, type Failure, type Success } from '#/core/state/actions';
import type { StoreOfferAnswer } from './types';

export const GET_STORE_OFFER_REQUEST = 'offers/GET_STORE_OFFER_REQUEST';
export const GET_STORE_OFFER_SUCCESS = 'offers/GET_STORE_OFFER_SUCCESS';
export const GET_STORE_OFFER_FAILURE = 'offers/GET_STORE_OFFER_FAILURE';

declare module '#/core/state/actions' {
  interface ActionFields {
    [GET_STORE_OFFER_REQUEST]: { offerId: string };
    [GET_STORE_OFFER_SUCCESS]: Success<StoreOfferAnswer> & { offerId: string };
    [GET_STORE_OFFER_FAILURE]: Failure;
  }
}

export const getStoreOffer = (offerId: string) => action(GET_STORE_OFFER_REQUEST, { offerId });
