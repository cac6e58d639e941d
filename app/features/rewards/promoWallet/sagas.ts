import { MOBILE_API_PROXY_REQUEST } from '#/core/requests/actionTypes';
import { apiEndpoints } from '#/core/requests/apiEndpoints';
import { request } from '#/core/requests/request';
import type { Action } from '#/core/state/actions';
import { takeEvery, takeLatest } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import {
  FETCH_CONSUMER_PROMO_WALLET,
  FETCH_CONSUMER_PROMO_WALLET_FAILURE,
  FETCH_CONSUMER_PROMO_WALLET_SUCCESS,
} from '#/features/account/consumer/actions';
import { ADD_PROMO_CODE, ADD_PROMO_CODE_FAIL, ADD_PROMO_CODE_SUCCESS } from './actions';
import { isCodeRefused } from './isCodeRefused';

function* doConsumerFetchPromoWallet(): Saga {
  yield* request({
    successType: FETCH_CONSUMER_PROMO_WALLET_SUCCESS,
    failureType: FETCH_CONSUMER_PROMO_WALLET_FAILURE,
    apiFunction: apiEndpoints.doFetchConsumerPromoWalletRequest,
    reads: ['cashback', 'orders'],
  });
}

function* doAddPromoCode({ promoCode, context }: Action<typeof ADD_PROMO_CODE>): Saga {
  const outcome = yield* request({
    type: MOBILE_API_PROXY_REQUEST,
    apiFunction: apiEndpoints.doAddPromoCodeRequest,
    apiArgumentsArray: [promoCode],
    successType: ADD_PROMO_CODE_SUCCESS,
    failureType: ADD_PROMO_CODE_FAIL,
    successArgs: { context },
    failureArgs: { context },
    changes: 'cashback',
  });
  // A code whose answer was lost may have been added all the same.
  if (outcome.type === ADD_PROMO_CODE_FAIL && isCodeRefused(outcome.error)) return;
  yield* doConsumerFetchPromoWallet();
}

export function* promoVerifyRoot(): Saga {
  yield* takeLatest(FETCH_CONSUMER_PROMO_WALLET, doConsumerFetchPromoWallet);
  yield* takeEvery(ADD_PROMO_CODE, doAddPromoCode);
}
