/*
 * Turns inbox actions into requests. The workers for fetching, reading and deleting call no
 * endpoint themselves: they put a MOBILE_API_PROXY_REQUEST that names the endpoint and the action
 * types for success and failure. Resetting the count sends no request and only sets the badge.
 * inboxRoot must be running for any of these actions to have an effect here.
 */
import { call, put, takeEvery, takeLatest } from 'redux-saga/effects';

import { MOBILE_API_PROXY_REQUEST } from '../requests/actionTypes';
import { apiEndpoints } from '../requests/apiEndpoints';
import { guard } from '../state/sagaHelpers';
import type { AnyAction, Saga } from '../state/types';
import {
  DELETE_INBOX_MESSAGE,
  DELETE_INBOX_MESSAGE_FAILURE,
  DELETE_INBOX_MESSAGE_SUCCESS,
  FETCH_INBOX_MESSAGES,
  FETCH_INBOX_MESSAGES_FAILURE,
  FETCH_INBOX_MESSAGES_SUCCESS,
  FETCH_INBOX_UNREAD_COUNT,
  FETCH_INBOX_UNREAD_COUNT_FAILURE,
  FETCH_INBOX_UNREAD_COUNT_SUCCESS,
  READ_INBOX_MESSAGE,
  READ_INBOX_MESSAGE_FAILURE,
  READ_INBOX_MESSAGE_SUCCESS,
  RESET_INBOX_UNREAD_COUNT,
} from './actions';
import { setBadgeCount } from './setBadgeCount';

function* doConsumerFetchInboxUnreadCount(): Saga {
  yield put({
    type: MOBILE_API_PROXY_REQUEST,
    apiFunction: apiEndpoints.doFetchConsumerInboxUnreadCountRequest,
    successType: FETCH_INBOX_UNREAD_COUNT_SUCCESS,
    failureType: FETCH_INBOX_UNREAD_COUNT_FAILURE,
  });
}

/**
 * isLoadMore travels with both outcomes, so that whoever handles them can tell a further page from
 * a fresh load.
 */
function* doConsumerFetchInbox({ offset, isLoadMore }: AnyAction): Saga {
  yield put({
    type: MOBILE_API_PROXY_REQUEST,
    apiFunction: apiEndpoints.doFetchConsumerInboxRequest,
    apiArgumentsArray: [offset],
    successType: FETCH_INBOX_MESSAGES_SUCCESS,
    successArgs: { isLoadMore },
    failureType: FETCH_INBOX_MESSAGES_FAILURE,
    failureArgs: { isLoadMore },
  });
}

function* doConsumerReadInbox(): Saga {
  yield put({
    type: MOBILE_API_PROXY_REQUEST,
    apiFunction: apiEndpoints.doReadConsumerInboxRequest,
    successType: READ_INBOX_MESSAGE_SUCCESS,
    failureType: READ_INBOX_MESSAGE_FAILURE,
  });
}

/**
 * The ids go along with success and failure alike, so the result says which messages it is about.
 */
function* doConsumerDeleteInbox({ ids }: AnyAction): Saga {
  yield put({
    type: MOBILE_API_PROXY_REQUEST,
    apiFunction: apiEndpoints.doDeleteConsumerInboxRequest,
    apiArgumentsArray: [ids],
    successType: DELETE_INBOX_MESSAGE_SUCCESS,
    successArgs: { ids },
    failureType: DELETE_INBOX_MESSAGE_FAILURE,
    failureArgs: { ids },
  });
}

/**
 * The count comes from the action, so the caller decides what the icon shows.
 */
function* doConsumerResetInboxUnreadCount({ count }: AnyAction): Saga {
  yield call(setBadgeCount, count);
}

/**
 * Fetches use takeLatest, as only the newest matters. Reads and deletes use takeEvery: two quick
 * deletes with different ids must both go out, and takeLatest could cancel the first.
 */
export function* inboxRoot(): Saga {
  yield takeLatest(FETCH_INBOX_UNREAD_COUNT, guard(doConsumerFetchInboxUnreadCount));
  yield takeLatest(FETCH_INBOX_MESSAGES, guard(doConsumerFetchInbox));
  yield takeEvery(READ_INBOX_MESSAGE, guard(doConsumerReadInbox));
  yield takeEvery(DELETE_INBOX_MESSAGE, guard(doConsumerDeleteInbox));
  yield takeEvery(RESET_INBOX_UNREAD_COUNT, guard(doConsumerResetInboxUnreadCount));
}
