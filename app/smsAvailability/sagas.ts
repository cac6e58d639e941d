import { all, call, put, takeLatest } from 'redux-saga/effects';

import { apiEndpoints } from '../requests/apiEndpoints';
import { guard } from '../state/sagaHelpers';
import type { Saga } from '../state/types';
import { SMS_STATUS_FAILURE, SMS_STATUS_REQUEST, SMS_STATUS_SUCCESS } from './actions';

/** Flows that need the answer run this as a step of theirs. It never fails. */
export function* doFetchSMSStatus(): Saga {
  try {
    const data: unknown = yield call(apiEndpoints.doFetchSMSStatus);
    yield put({ type: SMS_STATUS_SUCCESS, data });
  } catch (error) {
    yield put({ type: SMS_STATUS_FAILURE, error });
  }
}

export function* paylaterPropertiesRoot(): Saga {
  yield all([takeLatest(SMS_STATUS_REQUEST, guard(doFetchSMSStatus))]);
}
