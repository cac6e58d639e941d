import { apiEndpoints } from '#/core/requests/apiEndpoints';
import { request } from '#/core/requests/request';
import type { Saga } from '#/core/state/types';
import { FETCH_CONSUMER_FAILURE, FETCH_CONSUMER_SUCCESS } from './actions';

const fetchRecord = (isDuringCheck: boolean) =>
  request({
    successType: FETCH_CONSUMER_SUCCESS,
    successArgs: { isDuringCheck },
    failureType: FETCH_CONSUMER_FAILURE,
    apiFunction: apiEndpoints.doFetchConsumerRequest,
    reads: 'account',
  });

export function* doConsumerFetch(): Saga {
  yield* fetchRecord(false);
}

/** What was corrected for the identity check stands on the phone alone, and stays. */
export function* doFetchDuringCheck(): Saga {
  yield* fetchRecord(true);
}
