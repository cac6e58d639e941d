import { analyticsActions } from '#/core/analytics/actions';
import { getConnection, getDeviceInfo } from '#/core/requests/context';
import { put } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import { DEVICE_LOGIN_REQUEST, SIGN_OUT_SUCCESS } from '#/features/comingIn/auth/actions';
import { CLEAR_LAUNCH_NOTIFICATION, POST_AUTH_FINISHED } from '#/features/comingIn/launch/actions';
import { OPEN_DEEP_LINK_NOTIFICATION } from '#/features/service/links/actions';
import { emitWorldEvent } from '#/platform/device/world.web';
import { loggedMessages } from '#/platform/measuring/crashLog.web';
import { marketing } from '#/platform/measuring/marketing';
import * as seon from '#/platform/security/seon';
import * as push from '#/platform/services/pushMessaging';
import { startSagas } from '#/test/sagaStore';
import { connectionStatusChange, deviceActions } from './actions';
import { getNotificationToken } from './getNotificationToken';
import { deviceRoot } from './sagas';

jest.mock('#/core/helpers/platform', () => ({ isIOS: false, isAndroid: true }));
jest.mock('#/platform/services/pushMessaging', () => ({
  ...jest.requireActual('#/platform/services/pushMessaging'),
  getPushToken: jest.fn(async () => 'push-token'),
  onPushTokenRefresh: jest.fn(() => () => {}),
}));

/** Everything that a phone does by itself at start is over. */
const start = async () => {
  const store = startSagas(deviceRoot);
  await store.seen(deviceActions.UPDATE_DEVICE_CONTACTLESS);
  await store.seen(deviceActions.FIREBASE_NOTIFICATION_TOKEN_RETRIEVED);
  const count = (type: string) => store.actions.filter(action => action.type === type).length;
  const signIn = () => {
    store.dispatch({ type: POST_AUTH_FINISHED });
    store.dispatch({ type: analyticsActions.PROFILE_ANALYTICS_SUCCESS });
  };
  return { ...store, count, signIn };
};

const message = (type: string, payload?: object) => ({
  data: { type, ...(payload && { payload: JSON.stringify(payload) }) },
});

describe('a push message', () => {
  test('that arrives in the foreground becomes one action, and its payload stays out of the log', async () => {
    const store = await start();
    store.signIn();
    emitWorldEvent('push', message('ORDER_APPROVED', { token: 'secret-token' }));
    expect(store.count('ORDER_APPROVED')).toBe(1);
    expect(store.find('ORDER_APPROVED')?.payload).toEqual({ token: 'secret-token' });
    const log = loggedMessages().join();
    expect(log).toContain('firebase_notification: {"type":"ORDER_APPROVED"}');
    expect(log).not.toContain('secret-token');
  });

  test('waits until the consumer is signed in and known to analytics', async () => {
    const store = await start();
    emitWorldEvent('openedPush', message('SHIPMENT_UPDATE', { url: 'https://a.example' }));
    store.dispatch({ type: POST_AUTH_FINISHED });
    expect(store.find(OPEN_DEEP_LINK_NOTIFICATION)).toBeUndefined();
    store.dispatch({ type: analyticsActions.PROFILE_ANALYTICS_SUCCESS });
    expect(store.find(OPEN_DEEP_LINK_NOTIFICATION)?.payload).toEqual({ url: 'https://a.example' });
  });

  test.each([
    ['a link in the foreground', message('SHIPMENT_UPDATE', { url: 'https://a.example' })],
    ['an unknown type', message('auth/SIGN_OUT_SUCCESS')],
  ])('is refused: %s', async (_name, refused) => {
    const store = await start();
    store.signIn();
    emitWorldEvent('push', refused);
    expect(store.count(CLEAR_LAUNCH_NOTIFICATION)).toBe(1);
    expect(store.find(OPEN_DEEP_LINK_NOTIFICATION)).toBeUndefined();
    expect(store.find(refused.data.type)).toBeUndefined();
  });

  test('with an unreadable payload does nothing', async () => {
    jest.spyOn(console, 'error').mockImplementation();
    const store = await start();
    store.signIn();
    emitWorldEvent('openedPush', { data: { type: 'ORDER_APPROVED', payload: '{' } });
    expect(store.find('ORDER_APPROVED')).toBeUndefined();
  });
});

test('a new push token is stored, and sent by a device login once signed in', async () => {
  const store = await start();
  const refresh = jest.mocked(push.onPushTokenRefresh).mock.lastCall![0];
  refresh('second');
  expect(store.getState().device.firebaseNotificationToken).toBe('second');
  expect(store.find(DEVICE_LOGIN_REQUEST)).toBeUndefined();
  store.signIn();
  refresh('third');
  expect(store.find(DEVICE_LOGIN_REQUEST)?.context).toBe('firebase_token_received');
});

test('the background pauses marketing messages, the way back ends the change', async () => {
  const pause = jest.spyOn(marketing, 'setAutoDisplayPaused');
  const store = await start();
  store.dispatch({ type: deviceActions.APP_DID_ENTER_BACKGROUND });
  expect(pause).toHaveBeenCalledWith(true);
  expect(store.find(deviceActions.APP_STATE_CHANGE_FINISHED)).toBeUndefined();

  store.dispatch({ type: 'GET_APPLE_PAY_PAYMENT_TOKEN_REQUEST' });
  store.dispatch({ type: deviceActions.APP_DID_ENTER_FOREGROUND });
  expect(store.find(deviceActions.APP_STATE_CHANGE_FINISHED)).toBeUndefined();

  store.dispatch({ type: 'GET_APPLE_PAY_PAYMENT_TOKEN_SUCCESS' });
  store.dispatch({ type: deviceActions.APP_DID_ENTER_FOREGROUND });
  expect(store.count(deviceActions.APP_STATE_CHANGE_FINISHED)).toBe(1);
});

test('the connection is known to requests also where it was told before the flows listened', () => {
  startSagas(function* root(): Saga {
    yield* put(connectionStatusChange({ isConnected: true, type: 'cellular' }));
    yield* deviceRoot();
  });
  expect(getConnection()).toMatchObject({ isConnected: true, type: 'cellular' });
});

test('requests learn of the device and its connection', async () => {
  const store = await start();
  store.dispatch(connectionStatusChange({ isConnected: true, type: 'wifi' }));
  expect(getConnection()).toMatchObject({ isConnected: true, type: 'wifi', ssid: '' });
  expect(getDeviceInfo()).toMatchObject({ deviceName: 'Browser', isAndroidDeviceRooted: false });
});

describe('the push token', () => {
  const fetchToken = async () => {
    const store = startSagas(getNotificationToken);
    const [token] = await store.finished();
    return { token, held: store.getState().device.firebaseNotificationToken };
  };

  test('is null when the service fails', async () => {
    jest.mocked(push.getPushToken).mockRejectedValueOnce(new Error('no service'));
    expect(await fetchToken()).toEqual({ token: null, held: null });
  });

  test('is empty when the service never answers', async () => {
    jest.useFakeTimers();
    jest.mocked(push.getPushToken).mockReturnValueOnce(new Promise(() => {}));
    const fetched = fetchToken();
    await jest.advanceTimersByTimeAsync(10_000);
    expect(await fetched).toEqual({ token: '', held: '' });
    jest.useRealTimers();
  });
});

test.each([
  ['the next return', deviceActions.APP_DID_ENTER_FOREGROUND],
  ['a sign-out', SIGN_OUT_SUCCESS],
])('%s profiles the device where the first profiling is never answered', async (_name, type) => {
  jest.spyOn(seon, 'getSeonDeviceInfo').mockReturnValueOnce(new Promise(() => {}));
  const store = await start();
  store.dispatch({ type });
  await store.seen(deviceActions.SEON_DEVICE_INFO_RECEIVED);
  expect(store.getState().device.seonDeviceInfo).toMatch(/^browser-/);
});
