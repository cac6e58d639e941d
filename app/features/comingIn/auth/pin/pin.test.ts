import AsyncStorage from '@react-native-async-storage/async-storage';

import { HAS_LAUNCHED_BEFORE, PIN_CODE_ENABLED_FOR } from '#/core/constants/storageKeys';
import { navigateToRouteRoutine } from '#/core/navigation/actions';
import { NavigationService } from '#/core/navigation/NavigationService';
import requestRoot from '#/core/requests/sagas';
import { FETCH_CONSUMER_SUCCESS } from '#/features/account/consumer/actions';
import { POST_AUTH_FLOW, POST_AUTH_NEXT } from '#/features/comingIn/launch/actions';
import { getLaunchError } from '#/features/comingIn/launch/selectors';
import * as keychain from '#/platform/security/keychain';
import { showAlert } from '#/platform/system/alert';
import { type Answer, fakeBackEnd, refuse } from '#/test/fakeBackEnd';
import { fakeNavigator } from '#/test/fakeNavigator';
import { pass, settle } from '#/test/passTime';
import { startSagas } from '#/test/sagaStore';
import {
  PIN_CODE_LOGIN,
  PIN_SETUP_COMPLETED,
  newAccessTokenReceived,
  pinCodeLogin,
  setPinCode,
  signOut,
  togglePinCode,
} from '../actions';
import {
  clearAllTokens,
  getDeviceCredential,
  getPinCode,
  saveLoginCreds,
  storeDeviceCredential,
} from '../credentialStorage';
import { authRoot } from '../sagas';
import { getShowPinOnLaunch } from '../selectors';
import { disablePin, enablePin, getPinCreds } from './pinCodeStorage';

jest.mock('#/platform/system/alert');
jest.mock('#/platform/device/deviceLanguages', () => ({
  getDeviceLanguages: () => ['en-US'],
}));

const JANE = 'jane@example.com';

const start = async (answers: Record<string, Answer> = {}) => {
  const server = fakeBackEnd({
    'login/device': { accessToken: 'token', expiresInSeconds: 3600 },
    ...answers,
  });
  const navigator = fakeNavigator();
  const store = startSagas(requestRoot, authRoot);
  await settle();
  return { server, navigator, store };
};

type Store = Awaited<ReturnType<typeof start>>['store'];

beforeEach(async () => {
  jest.useFakeTimers();
  await AsyncStorage.clear();
  await disablePin();
  await clearAllTokens();
});

afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

describe('login', () => {
  const startWithPin = async (answers = {}) => {
    await storeDeviceCredential('credential');
    await enablePin('1234', JANE, 'EUROPE', 'GB');
    await AsyncStorage.setItem(HAS_LAUNCHED_BEFORE, 'true');
    await clearAllTokens();
    return start(answers);
  };

  test('the right PIN logs in with the region of its set-up', async () => {
    const { server, store, navigator } = await startWithPin();
    expect(navigator.current()).toBe('pinCodeLogin');
    store.dispatch(pinCodeLogin('1234'));
    await settle();
    expect(server.callsOf('login/device')[0]?.body).toMatchObject({ credential: 'credential' });
    expect(store.getState().auth.isAuthenticated).toBe(true);
    expect(store.getState().consumer).toMatchObject({ region: 'EUROPE', countryCode: 'GB' });
    expect(store.getState().launch.loginMethod).toBe('PIN');
    expect(store.find(POST_AUTH_FLOW)).toBeDefined();
    expect(await getDeviceCredential()).toBe('credential');
  });

  test('the right PIN logs in although somebody else is still signed in', async () => {
    const credential = { deviceCredential: "another consumer's" };
    const { store } = await startWithPin({ 'device-credentials': credential });
    store.dispatch(newAccessTokenReceived({ accessToken: 'other', expiresInSeconds: 3600 }));
    await settle();
    store.dispatch(pinCodeLogin('1234'));
    await settle();
    expect(store.getState().auth.token?.accessToken).toBe('token');
    expect(await getDeviceCredential()).toBe('credential');
  });

  test("the next start goes to the PIN's region, whoever logged in before", async () => {
    await saveLoginCreds("another consumer's", 'kim@example.com', 'OCEANIA', 'AU');
    const first = await startWithPin();
    first.store.dispatch(pinCodeLogin('1234'));
    await settle();

    const { server, store } = await start();
    expect(server.callsOf('login/device')).toEqual(first.server.callsOf('login/device'));
    expect(store.getState().consumer).toMatchObject({ region: 'EUROPE', countryCode: 'GB' });
  });

  test('a wrong PIN may be tried again', async () => {
    const { server, store, navigator } = await startWithPin();
    const dispatch = jest.spyOn(NavigationService, 'dispatch');
    store.dispatch(pinCodeLogin('4321'));
    await pass(499);
    expect(navigator.current()).toBe('appLoad');
    await pass(1);
    expect(navigator.current()).toBe('pinCodeLogin');
    expect(JSON.stringify(dispatch.mock.lastCall)).toContain('"heading":"Incorrect PIN"');
    expect(server.callsOf('login/device')).toHaveLength(0);
    expect(getLaunchError(store.getState())).toBeNull();
  });

  const enterWrongPins = async ({ store }: Awaited<ReturnType<typeof start>>, times: number) => {
    for (let turn = 0; turn < times; turn += 1) {
      store.dispatch(pinCodeLogin('4321'));
      await pass(500);
    }
  };

  test('the fifth wrong PIN in a row leaves only the password, whatever was restarted meanwhile', async () => {
    await enterWrongPins(await startWithPin(), 4);
    const app = await start();
    expect(app.navigator.current()).toBe('pinCodeLogin');
    await enterWrongPins(app, 1);
    expect(app.navigator.current()).toBe('login');
    expect(showAlert).toHaveBeenCalledWith('', expect.stringMatching(/^Too many failed attempts/));

    app.store.dispatch(pinCodeLogin('1234'));
    await pass(500);
    expect(app.server.callsOf('login/device')).toHaveLength(0);
    expect((await start()).navigator.current()).toBe('launch');
  });

  test.each([
    ['the right PIN', (store: Store) => store.dispatch(pinCodeLogin('1234'))],
    ['a login by password', () => saveLoginCreds('newer', JANE)],
  ])('%s ends a row of wrong ones', async (_name, logIn) => {
    const first = await startWithPin();
    await enterWrongPins(first, 4);
    await logIn(first.store);
    await settle();
    await clearAllTokens();

    const app = await start();
    await enterWrongPins(app, 4);
    app.store.dispatch(pinCodeLogin('1234'));
    await settle();
    expect(app.store.getState().auth.isAuthenticated).toBe(true);
  });

  test('after the PIN was switched off, every one is wrong', async () => {
    const { store } = await startWithPin();
    await disablePin();
    store.dispatch(pinCodeLogin('1234'));
    await pass(500);
    expect(store.getState().auth.isAuthenticated).toBe(false);
  });

  test.each([
    ['the server refuses its credential', 'pinCodeLogin', () => {}],
    [
      'the phone is full',
      'pinCodeLogin',
      () => jest.spyOn(keychain, 'setInternetCredentials').mockRejectedValue(new Error('full')),
    ],
    [
      'the keychain fails for a moment',
      'pinCodeLogin',
      () => jest.spyOn(keychain, 'getInternetCredentials').mockRejectedValueOnce(new Error('busy')),
    ],
    [
      'the phone has lost the key to the PIN',
      'launch',
      () => jest.spyOn(keychain, 'getInternetCredentials').mockRejectedValue(new Error('lost')),
    ],
  ])('when %s, the launch screen tells, and the next start opens "%s"', async (_, next, fail) => {
    const { store, navigator } = await startWithPin({ 'login/device': refuse(401, 'expired') });
    fail();
    store.dispatch(pinCodeLogin('1234'));
    await settle();
    expect(navigator.current()).toBe('launch');
    expect(getLaunchError(store.getState())).toContain('Pin login is currently unavailable.');
    expect(store.getState().auth).toMatchObject({ isAuthenticated: false, isFetching: false });
    jest.restoreAllMocks();
    await clearAllTokens();
    expect((await start()).navigator.current()).toBe(next);
  });

  test('a login that failed later on is no wrong PIN', async () => {
    const { store, navigator } = await startWithPin();
    const before = [...navigator.screens];
    store.dispatch({ type: PIN_CODE_LOGIN });
    await pass(1000);
    expect(navigator.screens).toEqual(before);
    expect(getLaunchError(store.getState())).toContain('Pin login is currently unavailable.');
  });
});

test('a PIN needs a credential to unlock, and unlocks nothing once it is off', async () => {
  expect(await enablePin('1234', JANE)).toBe(false);
  expect(await getPinCreds()).toEqual({});

  await storeDeviceCredential('credential');
  expect(await enablePin('1234', JANE)).toBe(true);
  await disablePin();
  expect([await getPinCreds(), await getPinCode()]).toEqual([{}, false]);
});

describe('set-up', () => {
  const startSignedIn = async () => {
    await storeDeviceCredential('credential');
    const app = await start();
    app.store.dispatch({ type: FETCH_CONSUMER_SUCCESS, data: { id: '1', email: JANE } });
    return app;
  };

  test('from the settings, and off again', async () => {
    const { store, navigator } = await startSignedIn();
    store.dispatch(togglePinCode(true));
    expect(navigator.current()).toBe('pinCodeEnable');
    store.dispatch(setPinCode('1234'));
    await settle();
    expect(navigator.screens.at(-1)).toBe('back');
    expect(await getPinCreds()).toMatchObject({ pinCode: '1234', refreshToken: 'credential' });
    expect(getShowPinOnLaunch(store.getState())).toBe(true);

    store.dispatch(togglePinCode(false));
    await settle();
    expect(await getPinCreds()).toEqual({});
    expect(getShowPinOnLaunch(store.getState())).toBe(false);
  });

  test('a set-up that was left takes nobody back later', async () => {
    const { store, navigator } = await startSignedIn();
    store.dispatch(togglePinCode(true));
    store.dispatch(navigateToRouteRoutine.trigger({ route: 'pinCodeEnable' }));
    NavigationService.navigate('loginSettings');
    store.dispatch(navigateToRouteRoutine.trigger({ route: 'loginSettings' }));
    store.dispatch(setPinCode('1234'));
    await settle();
    expect(store.find(PIN_SETUP_COMPLETED)).toBeDefined();
    expect(navigator.screens).not.toContain('back');
  });

  test.each([
    ['there is no credential for it to unlock', () => clearAllTokens(), 'Could not authenticate.'],
    [
      'the keychain fails',
      () => jest.spyOn(keychain, 'setInternetCredentials').mockRejectedValue(new Error('full')),
      'Something went wrong.',
    ],
  ])('when %s, the consumer is told and goes on without a PIN', async (_name, fail, message) => {
    const { store } = await startSignedIn();
    await fail();
    store.dispatch(setPinCode('1234'));
    await settle();
    expect(showAlert).toHaveBeenCalledWith('', expect.stringContaining(message));
    expect(getShowPinOnLaunch(store.getState())).toBe(false);
    expect(await AsyncStorage.getItem(PIN_CODE_ENABLED_FOR)).toBeNull();
    expect(store.find(PIN_SETUP_COMPLETED)).toBeDefined();
    expect(store.find(POST_AUTH_NEXT)).toBeDefined();
  });

  test("a PIN that was stored half-way opens no other's account, and isn't asked for", async () => {
    await storeDeviceCredential("another consumer's");
    await enablePin('4321', 'kim@example.com');
    const { store, navigator } = await startSignedIn();
    const write = keychain.setInternetCredentials;
    jest
      .spyOn(keychain, 'setInternetCredentials')
      .mockImplementation((name, ...entry) =>
        name.endsWith('pin-code-credential-token')
          ? Promise.reject(new Error('full'))
          : write(name, ...entry),
      );
    store.dispatch(setPinCode('1234'));
    await settle();
    expect(await getPinCreds()).toEqual({});

    store.dispatch(signOut());
    await settle();
    expect(navigator.current()).toBe('launch');
  });
});
