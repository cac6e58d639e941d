import { apiEndpoints } from '#/core/requests/apiEndpoints';
import { call, put, takeLatest } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import { SMS_STATUS_FAILURE, SMS_STATUS_REQUEST, SMS_STATUS_SUCCESS } from './actions';

/** Flows that need the answer run this as a step of theirs. It never fails. */
export function* doFetchSMSStatus(): Saga {
  try {
    const data = yield* call(apiEndpoints.doFetchSMSStatus);
    yield* put({ type: SMS_STATUS_SUCCESS, data });
  } catch (error) {
    yield* put({ type: SMS_STATUS_FAILURE, error });
  }
}

export function* paylaterPropertiesRoot(): Saga {
  yield* takeLatest(SMS_STATUS_REQUEST, doFetchSMSStatus);
}
