import { analyticsTracker } from '../analytics/facade';
import { getHasRestrictedAccount, getHasSuspendedAccount } from '../consumer/selectors';
import { asApiError } from '../errors/asApiError';
import { getHasOverdueOrders } from '../orders/selectors';
import { LUMORA_REQUEST } from '../requests/actionTypes';
import { apiEndpoints } from '../requests/apiEndpoints';
import { request } from '../requests/request';
import { put, select, takeEvery, takeLatest } from '../state/effects';
import type { RootState, Saga } from '../state/types';
import {
  GET_CREDIT_LIMIT_FAILURE,
  GET_CREDIT_LIMIT_REQUEST,
  GET_CREDIT_LIMIT_SUCCESS,
  setCreditLimitAmount,
} from './actions';

const getMaySpend = (state: RootState) =>
  !getHasOverdueOrders(state) && !getHasRestrictedAccount(state) && !getHasSuspendedAccount(state);

function* doFetchCreditLimit(): Saga {
  const outcome = yield* request({
    type: LUMORA_REQUEST,
    apiFunction: apiEndpoints.doGetCreditLimit,
    apiArgumentsArray: [],
    successType: GET_CREDIT_LIMIT_SUCCESS,
    failureType: GET_CREDIT_LIMIT_FAILURE,
  });
  if (outcome.type === GET_CREDIT_LIMIT_FAILURE) {
    analyticsTracker.fbTrackEvent('metric_consumer_get_credit_limit', {
      metric: `failure_${asApiError(outcome.error).json?.errorCode ?? ''}`,
    });
  }
}

/** Follows every answer: that of an overtaken request reaches the reducer too. */
function* doRestrictCreditLimit(): Saga {
  if (!(yield* select(getMaySpend))) yield* put(setCreditLimitAmount(0));
}

export function* creditLimitRoot(): Saga {
  yield* takeLatest(GET_CREDIT_LIMIT_REQUEST, doFetchCreditLimit);
  yield* takeEvery(GET_CREDIT_LIMIT_SUCCESS, doRestrictCreditLimit);
}
