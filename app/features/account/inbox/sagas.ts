import { getInboxNotificationsEnabled } from '#/core/featureFlags/selectors';
import { MOBILE_API_PROXY_REQUEST } from '#/core/requests/actionTypes';
import { apiEndpoints } from '#/core/requests/apiEndpoints';
import { request } from '#/core/requests/request';
import type { Action } from '#/core/state/actions';
import { call, put, select, takeEvery, takeLatest } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import { getIsAuthenticated } from '#/features/comingIn/auth/selectors';
import { deviceActions } from '#/features/service/device/actions';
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
  SHOW_MARKETING_MESSAGE,
} from './actions';
import { getInboxUnreadCount } from './selectors';
import { setBadgeCount } from './setBadgeCount';
import { doShowMarketingMessage } from './showMarketingMessage';

const { APP_DID_ENTER_BACKGROUND, APP_DID_ENTER_FOREGROUND } = deviceActions;

function* doConsumerFetchInboxUnreadCount(): Saga {
  yield* request({
    type: MOBILE_API_PROXY_REQUEST,
    apiFunction: apiEndpoints.doFetchConsumerInboxUnreadCountRequest,
    successType: FETCH_INBOX_UNREAD_COUNT_SUCCESS,
    failureType: FETCH_INBOX_UNREAD_COUNT_FAILURE,
    reads: 'inbox',
  });
}

function* doConsumerFetchInbox({ offset, isLoadMore }: Action<typeof FETCH_INBOX_MESSAGES>): Saga {
  yield* request({
    type: MOBILE_API_PROXY_REQUEST,
    apiFunction: apiEndpoints.doFetchConsumerInboxRequest,
    apiArgumentsArray: [offset],
    successType: FETCH_INBOX_MESSAGES_SUCCESS,
    successArgs: { isLoadMore },
    failureType: FETCH_INBOX_MESSAGES_FAILURE,
    failureArgs: { isLoadMore },
    reads: 'inbox',
  });
}

function* doConsumerReadInbox(): Saga {
  yield* request({
    type: MOBILE_API_PROXY_REQUEST,
    apiFunction: apiEndpoints.doReadConsumerInboxRequest,
    successType: READ_INBOX_MESSAGE_SUCCESS,
    failureType: READ_INBOX_MESSAGE_FAILURE,
    changes: 'inbox',
  });
}

function* doConsumerDeleteInbox({ ids }: Action<typeof DELETE_INBOX_MESSAGE>): Saga {
  yield* request({
    type: MOBILE_API_PROXY_REQUEST,
    apiFunction: apiEndpoints.doDeleteConsumerInboxRequest,
    apiArgumentsArray: [ids],
    successType: DELETE_INBOX_MESSAGE_SUCCESS,
    successArgs: { ids },
    failureType: DELETE_INBOX_MESSAGE_FAILURE,
    failureArgs: { ids },
    changes: 'inbox',
  });
}

function* doConsumerResetInboxUnreadCount({
  count,
}: Action<typeof RESET_INBOX_UNREAD_COUNT>): Saga {
  yield* call(setBadgeCount, count);
}

/** The app's icon tells how many messages are unread while the app is away. */
function* doInboxNotificationsUpdate({
  type,
}: Action<typeof APP_DID_ENTER_BACKGROUND | typeof APP_DID_ENTER_FOREGROUND>): Saga {
  if (!(yield* select(getInboxNotificationsEnabled)) || !(yield* select(getIsAuthenticated)))
    return;
  if (type === APP_DID_ENTER_BACKGROUND) {
    yield* call(setBadgeCount, yield* select(getInboxUnreadCount));
  } else {
    yield* put({ type: FETCH_INBOX_UNREAD_COUNT });
  }
}

export function* inboxRoot(): Saga {
  yield* takeLatest(FETCH_INBOX_UNREAD_COUNT, doConsumerFetchInboxUnreadCount);
  yield* takeLatest(FETCH_INBOX_MESSAGES, doConsumerFetchInbox);
  yield* takeEvery(READ_INBOX_MESSAGE, doConsumerReadInbox);
  yield* takeEvery(DELETE_INBOX_MESSAGE, doConsumerDeleteInbox);
  yield* takeEvery(RESET_INBOX_UNREAD_COUNT, doConsumerResetInboxUnreadCount);
  yield* takeLatest(
    [APP_DID_ENTER_BACKGROUND, APP_DID_ENTER_FOREGROUND],
    doInboxNotificationsUpdate,
  );
  yield* takeLatest(SHOW_MARKETING_MESSAGE, doShowMarketingMessage);
}
