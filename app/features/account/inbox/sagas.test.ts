import { setFlags } from '#/core/featureFlags/actions';
import { POST_AUTH_FINISHED } from '#/features/comingIn/launch/actions';
import { deviceActions } from '#/features/service/device/actions';
import { forgetCalls, recordedCalls } from '#/platform/measuring/calls.web';
import { startSagas } from '#/test/sagaStore';
import {
  clearUnreadCount,
  deleteInboxMessages,
  FETCH_INBOX_UNREAD_COUNT,
  fetchInboxMessages,
} from './actions';
import { inboxRoot } from './sagas';
import { getInboxMessages, getInboxUnreadCount, getIsInboxAllFetched } from './selectors';
import { setBadgeCount } from './setBadgeCount';

const page = (from: number, length: number, fields = {}) =>
  Array.from({ length }, (_, index) => ({ id: from + index, status: 'UNREAD', ...fields }));

const start = () => {
  const store = startSagas(inboxRoot);
  const receive = (messages: object[], isLoadMore: boolean) =>
    store.dispatch({
      type: 'inbox/FETCH_INBOX_MESSAGES_SUCCESS',
      data: { messages, offset: 20 },
      isLoadMore,
    });
  return { ...store, receive, messages: () => getInboxMessages(store.getState()) };
};

it.each([
  [20, false],
  [7, true],
  [0, true],
])('after a page of %i messages all are loaded: %s', (length, expected) => {
  const store = start();
  store.receive(page(1, length), false);
  expect(getIsInboxAllFetched(store.getState())).toBe(expected);
});

it('keeps what happened to a message that a further page repeats, and forgets it on a refresh', () => {
  const { dispatch, receive, messages } = start();
  receive(page(1, 20), false);
  dispatch({ type: 'SET_INBOX_MESSAGE_READ_STATUS', id: 20 });
  receive(page(20, 5), true);
  expect(messages()).toHaveLength(24);
  expect(messages()[19].status).toBe('READ');
  receive(page(20, 1), false);
  expect(messages()).toEqual(page(20, 1));
});

it('asks for further pages after one of them failed, not after the first did', () => {
  const store = start();
  const fail = (isLoadMore: boolean) => {
    store.dispatch({ type: 'inbox/FETCH_INBOX_MESSAGES_FAILURE', isLoadMore });
    return getIsInboxAllFetched(store.getState());
  };
  expect([fail(true), fail(false)]).toEqual([false, true]);
});

it('hides messages while they are deleted, and shows them again when that fails', () => {
  const { dispatch, find, receive, messages } = start();
  receive(page(1, 3), false);
  dispatch(deleteInboxMessages([1, 2]));
  expect(messages().map(({ deleting }) => !!deleting)).toEqual([true, true, false]);
  const { failureArgs, failureType, successArgs, successType } = find(
    'auth/MOBILE_API_PROXY_REQUEST',
  )!;
  dispatch({ type: failureType, ...failureArgs });
  expect(messages().some(({ deleting }) => deleting)).toBe(false);
  dispatch({ type: successType, ...successArgs });
  expect(messages().map(({ id }) => id)).toEqual([3]);
});

it('tells the reducer which page an answer belongs to', () => {
  const { dispatch, find } = start();
  dispatch(fetchInboxMessages(40));
  expect(find('auth/MOBILE_API_PROXY_REQUEST')).toMatchObject({
    apiArgumentsArray: [40],
    successArgs: { isLoadMore: true },
  });
});

it('leaves the badge of the app icon alone while the inbox is off', () => {
  const store = start();
  const calls = () => {
    const made = recordedCalls().map(({ operation, details }) => [operation, details[0]]);
    forgetCalls();
    return made;
  };
  forgetCalls();
  store.dispatch(clearUnreadCount());
  expect(calls()).toEqual([]);
  expect(getInboxUnreadCount(store.getState())).toBe(0);

  store.dispatch(setFlags({ 'notifications-inbox': { enabled: true } }));
  store.dispatch(clearUnreadCount());
  expect(calls()).toEqual([['setBadgeCount', 0]]);
  setBadgeCount(3);
  expect(calls()).toEqual([
    ['logEvent', 'App Inbox - App Icon Badged'],
    ['setBadgeCount', 3],
  ]);
});

it('shows on the app icon what is unread while the app is away, and asks anew on its return', () => {
  const store = start();
  store.dispatch(setFlags({ 'notifications-inbox': { enabled: true } }));
  store.dispatch({ type: 'inbox/FETCH_INBOX_UNREAD_COUNT_SUCCESS', data: { count: 3 } });
  const leaveAndReturn = () => {
    forgetCalls();
    store.dispatch({ type: deviceActions.APP_DID_ENTER_BACKGROUND });
    store.dispatch({ type: deviceActions.APP_DID_ENTER_FOREGROUND });
    return recordedCalls('badge').map(({ details }) => details[0]);
  };
  expect(leaveAndReturn()).toEqual([]);
  expect(store.find(FETCH_INBOX_UNREAD_COUNT)).toBeUndefined();

  store.dispatch({ type: POST_AUTH_FINISHED });
  expect(leaveAndReturn()).toEqual([3]);
  expect(store.find(FETCH_INBOX_UNREAD_COUNT)).toBeDefined();
});
