import { apiEndpoints } from '#/core/requests/apiEndpoints';
import { request } from '#/core/requests/request';
import type { Saga } from '#/core/state/types';
import { FETCH_CONSUMER_FAILURE, FETCH_CONSUMER_SUCCESS } from './actions';

export function* doConsumerFetch(): Saga {
  yield* request({
    successType: FETCH_CONSUMER_SUCCESS,
    failureType: FETCH_CONSUMER_FAILURE,
    apiFunction: apiEndpoints.doFetchConsumerRequest,
    reads: 'account',
  });
}
