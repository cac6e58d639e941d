import { doConsumerFetchPromoWallet } from '../consumer/preferenceSagas';
import { isRefusal } from '../errors/isRefusal';
import { MOBILE_API_PROXY_REQUEST } from '../requests/actionTypes';
import { apiEndpoints } from '../requests/apiEndpoints';
import { request } from '../requests/request';
import type { Action } from '../state/actions';
import { takeEvery } from '../state/effects';
import type { Saga } from '../state/types';
import { ADD_PROMO_CODE, ADD_PROMO_CODE_FAIL, ADD_PROMO_CODE_SUCCESS } from './actions';

function* doAddPromoCode({ promoCode, context }: Action<typeof ADD_PROMO_CODE>): Saga {
  const outcome = yield* request({
    type: MOBILE_API_PROXY_REQUEST,
    apiFunction: apiEndpoints.doAddPromoCodeRequest,
    apiArgumentsArray: [promoCode],
    successType: ADD_PROMO_CODE_SUCCESS,
    failureType: ADD_PROMO_CODE_FAIL,
    successArgs: { context },
    failureArgs: { context },
  });
  // A code whose answer was lost may have been added all the same.
  if (outcome.type === ADD_PROMO_CODE_FAIL && isRefusal(outcome.error)) return;
  yield* doConsumerFetchPromoWallet();
}

export function* promoVerifyRoot(): Saga {
  yield* takeEvery(ADD_PROMO_CODE, doAddPromoCode);
}
