import { apiEndpoints } from '#/core/requests/apiEndpoints';
import { request } from '#/core/requests/request';
import type { Action } from '#/core/state/actions';
import { put } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import * as actions from './actions';

export function* doConsumerSessionsFetch(): Saga {
  yield* request({
    successType: actions.FETCH_CONSUMER_SESSIONS_SUCCESS,
    failureType: actions.FETCH_CONSUMER_SESSIONS_FAILURE,
    apiFunction: apiEndpoints.doFetchConsumerSessionsRequest,
    reads: 'account',
  });
}

export function* doLogoutSessionRequest({
  sessionType,
  id,
}: Action<typeof actions.LOG_OUT_CONSUMER_SESSIONS_REQUEST>): Saga {
  yield* request({
    successType: actions.LOG_OUT_CONSUMER_SESSIONS_SUCCESS,
    failureType: actions.LOG_OUT_CONSUMER_SESSIONS_FAILURE,
    apiFunction: apiEndpoints.doDeleteConsumerSessionRequest,
    apiArgumentsArray: [sessionType, id],
    changes: 'account',
  });
}

export function* doRefreshSessions(): Saga {
  yield* put(actions.fetchConsumerSession());
}
