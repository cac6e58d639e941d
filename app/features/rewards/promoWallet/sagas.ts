import { MOBILE_API_PROXY_REQUEST } from '#/core/requests/actionTypes';
import { apiEndpoints } from '#/core/requests/apiEndpoints';
import { request } from '#/core/requests/request';
import type { Action } from '#/core/state/actions';
import { takeEvery } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import { doConsumerFetchPromoWallet } from '#/features/account/consumer/preferenceSagas';
import { ADD_PROMO_CODE, ADD_PROMO_CODE_FAIL, ADD_PROMO_CODE_SUCCESS } from './actions';
import { isCodeRefused } from './isCodeRefused';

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
  yield* takeEvery(ADD_PROMO_CODE, doAddPromoCode);
}
