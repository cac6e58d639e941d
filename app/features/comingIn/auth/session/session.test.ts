import AsyncStorage from '@react-native-async-storage/async-storage';

import {
  HAS_LAUNCHED_BEFORE,
  LAST_USER_EMAIL,
  PIN_CODE_ENABLED_FOR,
} from '#/core/constants/storageKeys';
import { storeRollingToken } from '#/core/featureFlags/rollingTokenStorage';
import { navigateToRouteRoutine } from '#/core/navigation/actions';
import { LUMORA_REQUEST } from '#/core/requests/actionTypes';
import * as context from '#/core/requests/context';
import requestRoot from '#/core/requests/sagas';
import {
  FETCH_CONSUMER_FAILURE,
  FETCH_CONSUMER_REQUEST,
  FETCH_CONSUMER_SUCCESS,
} from '#/features/account/consumer/actions';
import { setBadgeCount } from '#/features/account/inbox/setBadgeCount';
import { deviceActions } from '#/features/service/device/actions';
import { zendeskClient } from '#/features/service/helpCentre/zendeskClient';
import { locationTracking } from '#/platform/device/locationTracking';
import { marketing } from '#/platform/measuring/marketing';
import { clearCookies } from '#/platform/pages/cookies';
import * as keychain from '#/platform/security/keychain';
import { fakeBackEnd, refuse } from '#/test/fakeBackEnd';
import { fakeNavigator } from '#/test/fakeNavigator';
import { pass, settle } from '#/test/passTime';
import { startSagas } from '#/test/sagaStore';
import {
  DEVICE_LOGIN_SUCCESS,
  SIGN_OUT_FAILURE,
  SIGN_OUT_REQUEST,
  SIGN_OUT_SUCCESS,
  deviceLoginRequest,
  newAccessTokenReceived,
  signOut,
} from '../actions';
import {
  clearAllTokens,
  getDeviceCredential,
  getRegistrationId,
  storeDeviceCredential,
  storeRegistrationId,
} from '../credentialStorage';
import { authRoot } from '../sagas';

jest.mock('#/platform/pages/cookies', () => ({ clearCookies: jest.fn(async () => {}) }));
jest.mock('#/platform/security/keychain', () => ({
  __esModule: true,
  ...jest.requireActual('#/platform/security/keychain'),
}));
jest.mock('#/platform/device/locationTracking');
jest.mock('#/platform/device/deviceLanguages', () => ({
  getDeviceLanguages: () => ['en-US'],
}));
jest.mock('#/features/service/helpCentre/zendeskClient');
jest.mock('#/features/account/inbox/setBadgeCount');

const JANE = 'jane@example.com';
const HOUR = 3_600_000;
const LOST = new TypeError('Failed to fetch');

/** A launch with a fresh credential: the session starts with its first device login. */
const startSession = async ({ expiresInSeconds = 7200 } = {}) => {
  await storeDeviceCredential('credential');
  const server = fakeBackEnd({
    'login/device': { accessToken: 'token', expiresInSeconds },
  });
  const navigator = fakeNavigator();
  const store = startSagas(requestRoot, authRoot);
  await settle();
  expect(store.getState().auth.isAuthenticated).toBe(true);
  return {
    server,
    navigator,
    store,
    deviceLogins: () => server.callsOf('login/device').length,
    logouts: () => server.callsOf('/logout').length,
  };
};

beforeEach(async () => {
  jest.useFakeTimers({ now: new Date('2026-03-01T10:00:00Z') });
  await AsyncStorage.clear();
  await clearAllTokens();
  await AsyncStorage.setItem(LAST_USER_EMAIL, JANE);
});

afterEach(() => {
  jest.useRealTimers();
});

describe('device login', () => {
  test('who asks while one runs gets its answer', async () => {
    const { store, deviceLogins } = await startSession();
    const before = deviceLogins();
    store.dispatch(deviceLoginRequest('refresh_access_token'));
    store.dispatch(deviceLoginRequest('authorize_loop'));
    await settle();
    expect(deviceLogins()).toBe(before + 1);

    store.dispatch(deviceLoginRequest('refresh_access_token'));
    await settle();
    expect(deviceLogins()).toBe(before + 2);
  });

  test.each([
    { expiresInSeconds: 600, seconds: 599, logins: 1 },
    { expiresInSeconds: 600, seconds: 600, logins: 2 },
    { expiresInSeconds: 0, seconds: 5, logins: 6 },
  ])(
    'a token that lasts $expiresInSeconds s: $logins in $seconds s',
    async ({ expiresInSeconds, seconds, logins }) => {
      const { deviceLogins } = await startSession({ expiresInSeconds });
      await pass(seconds * 1000);
      expect(deviceLogins()).toBe(logins);
    },
  );

  test('one lost call costs nobody the session', async () => {
    const { server, store, deviceLogins } = await startSession();
    const before = deviceLogins();
    const answer = server.answers['login/device'];
    server.answers['login/device'] = LOST;
    store.dispatch(deviceLoginRequest('refresh_access_token'));
    await settle();
    server.answers['login/device'] = answer;
    await pass(1000);
    expect(deviceLogins()).toBe(before + 2);
    expect(store.getState().auth).toMatchObject({
      isAuthenticated: true,
      deviceLoginFailed: false,
    });
  });

  test('a call that got lost is not sent again after a sign-out', async () => {
    const { server, store, deviceLogins, logouts } = await startSession();
    const before = deviceLogins();
    server.answers['login/device'] = LOST;
    store.dispatch(deviceLoginRequest('refresh_access_token'));
    await settle();
    store.dispatch(signOut());
    await pass(2000);
    expect([deviceLogins(), logouts()]).toEqual([before + 1, 1]);
  });

  test('an answer without a token ends the session', async () => {
    const { server, store, navigator } = await startSession();
    server.answers['login/device'] = {};
    store.dispatch(deviceLoginRequest('refresh_access_token'));
    await settle();
    expect(store.getState().auth.isAuthenticated).toBe(false);
    expect(navigator.current()).toBe('launch');
  });

  test('an answer that comes after the sign-out signs nobody in', async () => {
    const { server, store } = await startSession();
    let answer = (_body: unknown) => {};
    server.answers['login/device'] = () => new Promise(resolve => (answer = resolve));
    store.dispatch(deviceLoginRequest('refresh_access_token'));
    await settle();
    store.dispatch(signOut());
    await settle();
    answer({ accessToken: 'late', expiresInSeconds: 3600 });
    await settle();
    expect(store.getState().auth).toMatchObject({ isAuthenticated: false, token: null });
    expect(context.getCurrentAccessToken()).toBe('');
  });
});

test('a screen that asks once more after the sign-out is refused, and no login counts as failed', async () => {
  await AsyncStorage.setItem(PIN_CODE_ENABLED_FOR, JANE);
  const { store, navigator } = await startSession();
  const stop = store.subscribe(() => {
    if (store.getState().auth.token) return;
    stop();
    store.dispatch({
      type: LUMORA_REQUEST,
      apiFunction: () => async () => ({ id: '1' }),
      successType: FETCH_CONSUMER_SUCCESS,
      failureType: FETCH_CONSUMER_FAILURE,
    });
  });
  store.dispatch(signOut());
  await settle();
  expect(store.find(FETCH_CONSUMER_FAILURE)).toBeDefined();
  expect(store.getState().launch.errorMessage).toBeNull();
  expect(navigator.current()).toBe('pinCodeLogin');
});

test('a screen that asks once more during the sign-out leaves the PIN as it is', async () => {
  await AsyncStorage.setItem(PIN_CODE_ENABLED_FOR, JANE);
  const { server, store, navigator } = await startSession();
  let answer = (_body: unknown) => {};
  server.answers['/logout'] = () => new Promise(resolve => (answer = resolve));
  store.dispatch(signOut());
  await settle();
  store.dispatch(deviceLoginRequest('refresh_access_token'));
  await settle();
  answer({});
  await settle();
  expect(navigator.current()).toBe('pinCodeLogin');
});

test('a credential that waits for the PIN lets nobody in by itself', async () => {
  await AsyncStorage.setMany({ [PIN_CODE_ENABLED_FOR]: JANE, [HAS_LAUNCHED_BEFORE]: 'true' });
  await storeDeviceCredential('credential');
  await pass(HOUR);
  const server = fakeBackEnd({ 'login/device': { accessToken: 'token', expiresInSeconds: 600 } });
  const navigator = fakeNavigator();
  const store = startSagas(requestRoot, authRoot);
  await settle();
  expect(navigator.current()).toBe('pinCodeLogin');

  store.dispatch(deviceLoginRequest('refresh_access_token'));
  await settle();
  expect(server.callsOf('login/device')).toHaveLength(0);
  expect(store.getState().auth.isAuthenticated).toBe(false);
});

describe('inactivity', () => {
  test('an hour of it signs out without telling the server', async () => {
    const { store, logouts, navigator } = await startSession();
    await pass(HOUR - 1000);
    expect(store.find(SIGN_OUT_REQUEST)).toBeUndefined();
    await pass(1000);
    expect(store.find(SIGN_OUT_REQUEST)?.delta).toBe(HOUR);
    expect(logouts()).toBe(0);
    expect(store.getState().auth.isAuthenticated).toBe(false);
    expect(navigator.current()).toBe('launch');
  });

  test('another screen starts the hour anew', async () => {
    const { store } = await startSession();
    await pass(HOUR - 1000);
    store.dispatch(navigateToRouteRoutine.trigger({ route: 'orderMain' }));
    await pass(HOUR - 1000);
    expect(store.find(SIGN_OUT_REQUEST)).toBeUndefined();
    await pass(1000);
    expect(store.find(SIGN_OUT_REQUEST)).toBeDefined();
  });

  test.each([
    ['a link', navigateToRouteRoutine.trigger({ route: 'orderMain' })],
    ['a look at the app', { type: deviceActions.APP_DID_ENTER_FOREGROUND }],
  ])('%s that wakes a sleeping phone after the hour ends the session at once', async (_, wakes) => {
    const { store } = await startSession();
    jest.setSystemTime(Date.now() + HOUR);
    store.dispatch(wakes);
    await pass(0);
    expect(store.find(SIGN_OUT_REQUEST)).toBeDefined();
  });

  test('a look at the app within the hour lets marketing messages show again', async () => {
    const { store } = await startSession();
    const pause = jest.spyOn(marketing, 'setAutoDisplayPaused');
    store.dispatch({ type: deviceActions.APP_DID_ENTER_FOREGROUND });
    expect(pause.mock.calls).toEqual([[false]]);
  });

  test('with a rolling token the session is renewed instead', async () => {
    await storeRollingToken({ enabled: true, validityInSeconds: 86_400, allUsers: false });
    const { store, deviceLogins } = await startSession();
    await pass(HOUR - 30_000);
    expect(deviceLogins()).toBe(1);
    await pass(1000);
    expect(deviceLogins()).toBe(2);
    expect(store.find(FETCH_CONSUMER_REQUEST)).toBeDefined();
    await pass(HOUR - 60_000);
    expect(store.find(SIGN_OUT_REQUEST)).toBeUndefined();
  });

  test('unreadable storage keeps no idle session open', async () => {
    const { store } = await startSession();
    const getItem = jest.spyOn(AsyncStorage, 'getItem').mockRejectedValue(new Error('broken'));
    await pass(HOUR);
    expect(store.find(SIGN_OUT_REQUEST)).toBeDefined();
    getItem.mockRestore();
  });
});

describe('sign-out', () => {
  const failures: [string, (server: ReturnType<typeof fakeBackEnd>) => void][] = [
    ['server', server => (server.answers['/logout'] = LOST)],
    [
      'help desk',
      () =>
        jest.mocked(zendeskClient.unregisterForPush).mockImplementationOnce(() => {
          throw new Error('help desk');
        }),
    ],
    ['cookie store', () => jest.mocked(clearCookies).mockRejectedValueOnce(new Error('cookies'))],
    [
      'location tracking',
      () =>
        jest.mocked(locationTracking.stop).mockImplementationOnce(() => {
          throw new Error('location');
        }),
    ],
    [
      'badge',
      () =>
        jest.mocked(setBadgeCount).mockImplementationOnce(() => {
          throw new Error('badge');
        }),
    ],
    [
      'help desk, at its start',
      () => {
        jest.mocked(zendeskClient.init).mockImplementationOnce(() => {
          throw new Error('help desk');
        });
      },
    ],
    [
      'storage',
      () => {
        jest.spyOn(AsyncStorage, 'getMany').mockRejectedValueOnce(new Error('storage'));
      },
    ],
    ['flag service', server => (server.answers['/flags'] = LOST)],
  ];

  test.each(failures)('does all the rest when the %s fails', async (_name, fail) => {
    const { server, store, navigator, logouts } = await startSession();
    fail(server);
    store.dispatch(signOut());
    await settle();

    expect(logouts()).toBe(1);
    expect(zendeskClient.unregisterForPush).toHaveBeenCalled();
    expect(await getDeviceCredential(true)).toBeNull();
    expect(clearCookies).toHaveBeenCalled();
    expect(locationTracking.stop).toHaveBeenCalled();
    expect(setBadgeCount).toHaveBeenCalledWith(0);
    expect(store.getState().auth).toMatchObject({
      isAuthenticated: false,
      isFetching: false,
      token: null,
    });
    expect(context.getCurrentAccessToken()).toBe('');
    expect(navigator.current()).toBe('launch');
  });

  test('leaves nothing to log in with while the server takes its time', async () => {
    const { server, store } = await startSession();
    server.answers['/logout'] = () => new Promise(() => {});
    store.dispatch(signOut());
    await settle();
    expect(await getDeviceCredential(true)).toBeNull();
  });

  test('goes on when the cookie store never answers', async () => {
    const { store, navigator } = await startSession();
    jest.mocked(clearCookies).mockReturnValueOnce(new Promise(() => {}));
    store.dispatch(signOut());
    await pass(20_000);
    expect(navigator.current()).toBe('launch');
  });

  test('takes back a credential that was just being stored', async () => {
    fakeBackEnd({ 'device-credentials': { deviceCredential: 'late' } });
    fakeNavigator();
    const store = startSagas(requestRoot, authRoot);
    await settle();
    const { setInternetCredentials } = jest.requireActual<typeof keychain>(
      '#/platform/security/keychain',
    );
    let goOn = () => {};
    jest.spyOn(keychain, 'setInternetCredentials').mockImplementationOnce(async (...entry) => {
      await new Promise<void>(resolve => (goOn = resolve));
      return setInternetCredentials(...entry);
    });
    store.dispatch(newAccessTokenReceived({ accessToken: 'token', expiresInSeconds: 600 }, JANE));
    await settle();
    store.dispatch(signOut());
    await settle();
    goOn();
    await settle();
    expect(await getDeviceCredential(true)).toBeNull();
  });

  test('keeps an answer that comes too late from the next consumer', async () => {
    const { store } = await startSession();
    let answer = (_data: unknown) => {};
    store.dispatch({
      type: LUMORA_REQUEST,
      apiFunction: () => () => new Promise(resolve => (answer = resolve)),
      successType: FETCH_CONSUMER_SUCCESS,
      failureType: FETCH_CONSUMER_FAILURE,
    });
    await settle();
    store.dispatch(signOut());
    await settle();
    answer({ id: '1', email: JANE });
    await settle();
    expect(store.find(FETCH_CONSUMER_FAILURE)).toBeUndefined();
    expect(store.getState().consumer).toMatchObject({ id: null, email: null });
  });

  test('tells a failed one from one that succeeded', async () => {
    const first = await startSession();
    first.store.dispatch(signOut());
    await settle();
    expect(first.store.find(SIGN_OUT_SUCCESS)).toBeDefined();

    const second = await startSession();
    second.server.answers['/logout'] = refuse(500, 'internal_error');
    second.store.dispatch(signOut());
    await settle();
    expect(second.store.find(SIGN_OUT_SUCCESS)).toBeUndefined();
    expect(second.store.find(SIGN_OUT_FAILURE)).toBeDefined();
  });

  test('remembers the consumer, and offers the PIN', async () => {
    await AsyncStorage.setItem(PIN_CODE_ENABLED_FOR, JANE);
    const { store, navigator } = await startSession();
    store.dispatch(signOut());
    await settle();
    expect(store.getState().auth).toMatchObject({ userEmail: JANE, pinCodeEnabledFor: JANE });
    expect(navigator.current()).toBe('pinCodeLogin');
  });

  test('a lost connection ends the session but keeps the credential for the next start', async () => {
    await AsyncStorage.setItem(PIN_CODE_ENABLED_FOR, JANE);
    const { server, store, navigator } = await startSession();
    server.answers['login/device'] = LOST;
    server.answers['/logout'] = LOST;
    store.dispatch(deviceLoginRequest('refresh_access_token'));
    await pass(1000);
    expect(store.getState().auth).toMatchObject({
      isAuthenticated: false,
      deviceLoginFailed: true,
    });
    expect(await getDeviceCredential()).toBe('credential');
    expect(navigator.current()).toBe('launch');
  });

  describe('where the login got no credential, and so no session', () => {
    const logIn = async () => {
      const server = fakeBackEnd({ 'device-credentials': refuse(500, 'internal_error') });
      const navigator = fakeNavigator();
      const store = startSagas(requestRoot, authRoot);
      await settle();
      await storeDeviceCredential("another consumer's");
      const token = { accessToken: 'token', expiresInSeconds: 3600 };
      store.dispatch(newAccessTokenReceived(token, JANE));
      await settle();
      expect(store.getState().auth.isAuthenticated).toBe(true);
      return { server, navigator, store };
    };

    test('works on request', async () => {
      const { server, navigator, store } = await logIn();
      store.dispatch(signOut());
      await settle();
      expect(server.callsOf('/logout')[0]?.token).toBe('Bearer token');
      expect(store.getState().auth.isAuthenticated).toBe(false);
      expect(navigator.current()).toBe('launch');
    });

    test('comes with the end of the token', async () => {
      const { server, navigator, store } = await logIn();
      store.dispatch(deviceLoginRequest('firebase_token_received'));
      await settle();
      expect(store.getState().auth.isAuthenticated).toBe(true);
      await pass(HOUR);
      store.dispatch(deviceLoginRequest('refresh_access_token'));
      await settle();
      expect(server.callsOf('login/device')).toHaveLength(0);
      expect(store.getState().auth.isAuthenticated).toBe(false);
      expect(navigator.current()).toBe('launch');
    });
  });

  test('the next session starts afterwards', async () => {
    const { store, deviceLogins } = await startSession();
    store.dispatch(signOut());
    await settle();
    const before = deviceLogins();
    store.dispatch(newAccessTokenReceived({ accessToken: 'new', expiresInSeconds: 60 }, JANE));
    await settle();
    expect(store.find(DEVICE_LOGIN_SUCCESS)).toBeDefined();
    expect(deviceLogins()).toBe(before);
  });
});

test.each([
  ['a credential', { deviceCredential: 'credential' }],
  ['none', refuse(500, 'internal_error')],
])('a sign-up that was given up is forgotten by a login that gets %s', async (_, answer) => {
  fakeBackEnd({ 'device-credentials': answer });
  fakeNavigator();
  const store = startSagas(requestRoot, authRoot);
  await settle();
  await storeRegistrationId('given-up');
  store.dispatch(newAccessTokenReceived({ accessToken: 'token', expiresInSeconds: 3600 }, JANE));
  await settle();
  expect(await getRegistrationId()).toBeNull();
});
