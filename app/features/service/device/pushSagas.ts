import { buffers, eventChannel } from 'redux-saga';

import { untilProfileStands } from '#/core/analytics/untilProfileStands';
import type { Action } from '#/core/state/actions';
import { call, put, select, takeFrom, takeLatest } from '#/core/state/effects';
import { guard } from '#/core/state/guard';
import { getStore } from '#/core/state/storeHolder';
import type { Saga } from '#/core/state/types';
import { deviceLoginRequest } from '#/features/comingIn/auth/actions';
import { getIsAuthenticated } from '#/features/comingIn/auth/selectors';
import { launchWithNotification } from '#/features/comingIn/launch/actions';
import { waitForItsConsumer } from '#/features/service/links/waitForItsConsumer';
import { logMessage, recordError } from '#/platform/measuring/crashLog';
import {
  getLaunchPush,
  onPushMessage,
  onPushOpened,
  onPushTokenRefresh,
  type PushData,
  type PushMessage,
} from '#/platform/services/pushMessaging';
import { deviceActions, openWithNotification, preNotificationState } from './actions';
import { getNotificationToken } from './getNotificationToken';
import { handleNotificationData } from './handleNotificationData';
import { getCurrentFirebaseToken, getPreNotificationState } from './selectors';
import type { PreNotificationState } from './types';

function* storeToken(token: string | null): Saga {
  if (token === (yield* select(getCurrentFirebaseToken))) return;
  yield* put({ type: deviceActions.FIREBASE_NOTIFICATION_TOKEN_RETRIEVED, token });
}

/** A message that arrives in the foreground comes here by two ways. */
const handedOn = new WeakSet<PushData>();

function* handOn(data: PushData, state?: PreNotificationState): Saga {
  if (!(yield* waitForItsConsumer(untilProfileStands)) || handedOn.has(data)) return;
  handedOn.add(data);
  yield* call(handleNotificationData, data, state ?? (yield* select(getPreNotificationState)));
}

const listenForMessages = () =>
  eventChannel<PushMessage>(emit => {
    const takeMessage = (message: PushMessage) => {
      // The payload may hold card tokens and amounts.
      const { payload: _payload, ...described } = message.data ?? {};
      logMessage(`firebase_notification: ${JSON.stringify(described)}`);
      emit(message);
    };
    return onPushMessage(takeMessage);
  }, buffers.none());

export function* watchFirebaseMessages(): Saga {
  yield* call(storeToken, yield* call(getNotificationToken));
  const messages = yield* call(listenForMessages);
  while (true) {
    const { data } = yield* takeFrom(messages);
    if (data) yield* call(guard(handOn), data, 'foreground' as const);
  }
}

/** A device login sends the new token to the back-end. */
function* doTokenRefresh(token: string): Saga {
  yield* call(storeToken, token);
  if (yield* select(getIsAuthenticated)) yield* put(deviceLoginRequest('firebase_token_received'));
}

export function* watchFirebaseToken(): Saga {
  const tokens = yield* call(() => eventChannel<string>(onPushTokenRefresh));
  while (true) yield* call(guard(doTokenRefresh), yield* takeFrom(tokens));
}

const openFrom =
  (notificationState: PreNotificationState) =>
  ({ data }: PushMessage) => {
    if (!data) return;
    getStore().dispatch(preNotificationState(notificationState));
    getStore().dispatch(openWithNotification(data));
  };

const takeLaunchPush = async () => {
  const data = (await getLaunchPush())?.data;
  if (!data) return;
  getStore().dispatch(preNotificationState('closed'));
  getStore().dispatch(launchWithNotification(data));
};

/** Android may end the view while the app runs on, and start the next one by a tapped notice. */
export function* openNextLaunchPush(): Saga {
  const message = yield* call(getLaunchPush);
  if (message) openFrom('background')(message);
}

/** Registered once; they last as long as the app. */
export const hybridPushNotificationHandler = () => {
  takeLaunchPush().catch(recordError);
  onPushOpened(openFrom('background'));
  onPushMessage(openFrom('foreground'));
};

function* doHandleOpenNotification({
  notificationData,
}: Action<typeof deviceActions.OPEN_WITH_NOTIFICATION>): Saga {
  yield* call(handOn, notificationData);
}

export function* watchOpenWithNotificationChange(): Saga {
  yield* takeLatest(deviceActions.OPEN_WITH_NOTIFICATION, doHandleOpenNotification);
}
