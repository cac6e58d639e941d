import { put, select, take, takeLatest } from 'redux-saga/effects';

import { analyticsTracker } from '../analytics/facade';
import { getHasRestrictedAccount, getHasSuspendedAccount } from '../consumer/selectors';
import { LUMORA_REQUEST } from '../requests/actionTypes';
import { apiEndpoints } from '../requests/apiEndpoints';
import { guard } from '../state/sagaHelpers';
import type { AnyAction, RootState, Saga } from '../state/types';
import {
  GET_CREDIT_LIMIT_FAILURE,
  GET_CREDIT_LIMIT_REQUEST,
  GET_CREDIT_LIMIT_SUCCESS,
  setCreditLimitAmount,
} from './actions';

/** Overdue orders belong here too, once the app holds orders. */
const getMaySpend = (state: RootState) =>
  !getHasRestrictedAccount(state) && !getHasSuspendedAccount(state);

function* doFetchCreditLimit(): Saga {
  yield put({
    type: LUMORA_REQUEST,
    apiFunction: apiEndpoints.doGetCreditLimit,
    apiArgumentsArray: [],
    successType: GET_CREDIT_LIMIT_SUCCESS,
    failureType: GET_CREDIT_LIMIT_FAILURE,
  });
  const { type, error }: AnyAction = yield take([
    GET_CREDIT_LIMIT_SUCCESS,
    GET_CREDIT_LIMIT_FAILURE,
  ]);
  if (type === GET_CREDIT_LIMIT_FAILURE) {
    analyticsTracker.fbTrackEvent('metric_consumer_get_credit_limit', {
      metric: `failure_${error?.json?.errorCode ?? ''}`,
    });
    return;
  }
  const maySpend: boolean = yield select(getMaySpend);
  if (!maySpend) yield put(setCreditLimitAmount(0));
}

export function* creditLimitRoot(): Saga {
  yield takeLatest(GET_CREDIT_LIMIT_REQUEST, guard(doFetchCreditLimit));
}
