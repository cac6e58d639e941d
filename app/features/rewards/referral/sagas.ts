import { MOBILE_API_PROXY_REQUEST } from '#/core/requests/actionTypes';
import { apiEndpoints } from '#/core/requests/apiEndpoints';
import { request } from '#/core/requests/request';
import { takeEvery } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import { GET_REFERRAL_CODE, GET_REFERRAL_CODE_FAILURE, GET_REFERRAL_CODE_SUCCESS } from './actions';

function* doGetReferralCode(): Saga {
  yield* request({
    type: MOBILE_API_PROXY_REQUEST,
    apiFunction: apiEndpoints.doReferralCodeRequest,
    successType: GET_REFERRAL_CODE_SUCCESS,
    failureType: GET_REFERRAL_CODE_FAILURE,
  });
}

export function* referralRoot(): Saga {
  yield* takeEvery(GET_REFERRAL_CODE, doGetReferralCode);
}
