import AsyncStorage from '@react-native-async-storage/async-storage';

import { getBundlePrefixForKeychain } from '#/core/config/deviceFacts';
import { setSettings, settings } from '#/core/config/settings';
import type { Region } from '#/core/constants/regions';
import {
  BASIC_LOGIN_COUNTRY_CODE,
  BASIC_LOGIN_REGION,
  GUEST_USER_ID,
  HAS_BEEN_PROMPTED_FOR_PUSH,
  HAS_LAUNCHED_BEFORE,
  LAST_USER_EMAIL,
  PIN_CODE_ENABLED_FOR,
} from '#/core/constants/storageKeys';
import { storeRollingToken } from '#/core/featureFlags/rollingTokenStorage';
import * as context from '#/core/requests/context';
import {
  clearAllTokens,
  getDeviceCredential,
  storeDeviceCredential,
  storeRegistrationId,
} from '#/features/comingIn/auth/credentialStorage';
import { authRoot } from '#/features/comingIn/auth/sagas';
import { LOGIN_WITH_BIOMETRICS } from '#/features/comingIn/biometrics/actions';
import { getBiometricsAPI } from '#/features/comingIn/biometrics/device/getBiometricsAPI';
import { VERIFY_REQUIRED } from '#/features/comingIn/register/actions';
import { keyForSyncedMobilePublicKey } from '#/features/inStore/lumoraCard/pinKeyNames';
import { getDeviceCountry } from '#/platform/device/deviceCountry';
import { fingerprintSensor } from '#/platform/security/biometricEntries';
import * as keychain from '#/platform/security/keychain';
import { fakeBackEnd } from '#/test/fakeBackEnd';
import { fakeNavigator } from '#/test/fakeNavigator';
import { startSagas } from '#/test/sagaStore';
import { POST_AUTH_FAILED, POST_AUTH_FLOW, PRELOAD_GUEST } from '../actions';

const JANE = 'jane@example.com';
const deviceCountry = jest.mocked(getDeviceCountry);

jest.mock('#/platform/device/deviceCountry');
jest.mock('#/platform/device/deviceLanguages', () => ({
  getDeviceLanguages: () => ['en-US'],
}));

const start = async (...flags: string[]) => {
  const server = fakeBackEnd({
    '/flags': Object.fromEntries(flags.map(name => [name, { enabled: true }])),
    'login/device': { accessToken: 'token', expiresInSeconds: 3600 },
  });
  const navigator = fakeNavigator();
  const store = startSagas(authRoot);
  await jest.advanceTimersByTimeAsync(100);
  return { server, navigator, store };
};

const enableBiometrics = async () => {
  const api = await getBiometricsAPI();
  await api.enableBiometrics({ email: JANE, refreshToken: 'credential' });
};

beforeEach(async () => {
  jest.useFakeTimers({ now: new Date('2026-03-01T10:00:00Z') });
  await AsyncStorage.clear();
  await clearAllTokens();
  await (await getBiometricsAPI()).disableBiometrics();
  deviceCountry.mockReturnValue('US');
});

afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

// First, while no texts have been loaded.
test('a start that fails at its first step ends on the launch screen, which says so', async () => {
  jest.spyOn(AsyncStorage, 'getMany').mockRejectedValue(new Error('storage is full'));
  const { navigator, store } = await start();
  expect(navigator.screens).toEqual(['launch']);
  expect(store.find(POST_AUTH_FAILED)).toBeDefined();
  expect(store.getState().auth).toMatchObject({
    isFetching: false,
    errorMessage: 'Something went wrong. Please try again.',
  });
});

describe('without a usable credential', () => {
  const GUEST = 'browse-for-guest';

  test.each([
    { expected: 'onboarding' },
    { flags: ['remove-onboarding'], expected: 'launch' },
    { stored: [HAS_LAUNCHED_BEFORE], expected: 'launch' },
    { stored: [HAS_LAUNCHED_BEFORE, PIN_CODE_ENABLED_FOR], expected: 'pinCodeLogin' },
    { stored: [LAST_USER_EMAIL, PIN_CODE_ENABLED_FOR], flags: [GUEST], expected: 'pinCodeLogin' },
    { stored: [LAST_USER_EMAIL], expected: 'onboarding' },
    { flags: [GUEST], expected: 'stores' },
    { stored: [HAS_LAUNCHED_BEFORE], flags: [GUEST], expected: 'stores' },
  ])(
    '$stored with the flags $flags opens "$expected"',
    async ({ stored = [], flags = [], expected }) => {
      for (const key of stored) await AsyncStorage.setItem(key, JANE);
      await AsyncStorage.setItem(BASIC_LOGIN_COUNTRY_CODE, 'US');
      const { navigator, store } = await start(...flags);

      expect(navigator.screens).toEqual([expected]);
      expect(store.getState().auth).toMatchObject({ isAuthenticated: false, isFetching: false });
      const isGuest = expected === 'stores';
      expect(Boolean(store.find(PRELOAD_GUEST))).toBe(isGuest);
    },
  );

  test('a guest is left no credential of an earlier login', async () => {
    await storeDeviceCredential('credential');
    jest.advanceTimersByTime(3_600_000);
    const { navigator } = await start(GUEST);
    expect(navigator.screens).toEqual(['stores']);
    expect(await getDeviceCredential(true)).toBeNull();
  });

  test('onboarding shows once', async () => {
    await start();
    const { navigator } = await start();
    expect(navigator.screens).toEqual(['launch']);
  });

  test('biometrics go before the PIN', async () => {
    await AsyncStorage.setItem(HAS_LAUNCHED_BEFORE, 'true');
    await AsyncStorage.setItem(PIN_CODE_ENABLED_FOR, JANE);
    await enableBiometrics();
    const { navigator, store } = await start();
    expect(store.find(LOGIN_WITH_BIOMETRICS.REQUEST)?.payload).toEqual({ originScreen: 'launch' });
    expect(navigator.screens).toEqual([]);
  });

  test('a guest is let in where the phone is full', async () => {
    jest.spyOn(AsyncStorage, 'setItem').mockRejectedValue(new Error('storage is full'));
    expect((await start(GUEST)).navigator.screens).toEqual(['stores']);
  });

  test('a device without a remembered consumer keeps one identity of its own', async () => {
    await start();
    const id = await AsyncStorage.getItem(GUEST_USER_ID);
    expect(id).toBeTruthy();
    expect(context.getConsumerId()).toBe(id);
    await start();
    expect(await AsyncStorage.getItem(GUEST_USER_ID)).toBe(id);
  });
});

describe('with a stored credential', () => {
  const ROLLING = { enabled: true, validityInSeconds: 7200, allUsers: false };

  test.each([
    { seconds: 3599, logsIn: true },
    { seconds: 3600, logsIn: false },
    { seconds: -1, logsIn: false },
    { seconds: -1, rolling: ROLLING, logsIn: false },
    { seconds: 7200, rolling: ROLLING, logsIn: true },
    { seconds: 7201, rolling: ROLLING, logsIn: false },
    { seconds: 3600, rolling: { ...ROLLING, enabled: false }, logsIn: false },
    { seconds: 3600, rolling: ROLLING, pin: true, logsIn: false },
    { seconds: 3600, rolling: { ...ROLLING, allUsers: true }, pin: true, logsIn: true },
  ])('$seconds s old, rolling $rolling, PIN $pin: logs in $logsIn', async row => {
    await storeDeviceCredential('credential');
    if (row.rolling) await storeRollingToken(row.rolling);
    if (row.pin) await AsyncStorage.setItem(PIN_CODE_ENABLED_FOR, JANE);
    jest.setSystemTime(Date.now() + row.seconds * 1000);
    const { server, store } = await start();

    expect(server.callsOf('login/device')).toHaveLength(row.logsIn ? 1 : 0);
    expect(Boolean(store.find(POST_AUTH_FLOW))).toBe(row.logsIn);
    expect(store.getState().auth.isAuthenticated).toBe(row.logsIn);
  });

  test('an expired one stays so, whatever the clock is set to', async () => {
    await storeDeviceCredential('credential');
    const storedAt = Date.now();
    jest.setSystemTime(storedAt + 3_600_000);
    await start();
    jest.setSystemTime(storedAt);
    const { server } = await start();
    expect(server.callsOf('login/device')).toEqual([]);
  });

  test('a sign-up in progress is only resumed without a fresh one, and where the app knows whose it is', async () => {
    await storeRegistrationId('registration');
    const reinstalled = await start('registration-redesign-v1');
    expect(reinstalled.navigator.screens).toEqual(['onboarding']);

    await AsyncStorage.setItem(LAST_USER_EMAIL, JANE);
    const resumed = await start('registration-redesign-v1');
    expect(resumed.navigator.screens).toEqual(['register']);
    expect(resumed.store.find(VERIFY_REQUIRED)).toMatchObject({ fromLaunch: true });

    await storeDeviceCredential('credential');
    const loggedIn = await start('registration-redesign-v1');
    expect(loggedIn.store.find(VERIFY_REQUIRED)).toBeUndefined();
    expect(loggedIn.store.find(POST_AUTH_FLOW)).toBeDefined();
  });
});

const breakKeychain = () =>
  jest.spyOn(keychain, 'getInternetCredentials').mockRejectedValue(new Error('locked'));

test('a log-in that can’t be read at a start is left to the next one', async () => {
  await storeDeviceCredential('credential');
  const locked = breakKeychain();
  const { server } = await start();
  expect(server.callsOf('login/device')).toEqual([]);
  locked.mockRestore();
  const next = await start();
  expect(next.server.callsOf('login/device')).toHaveLength(1);
});

test.each<[string, boolean, () => unknown]>([
  ['the same phone', true, () => {}],
  ['a phone whose keychain can’t be read', true, breakKeychain],
  [
    'a new Android phone',
    false,
    () => {
      localStorage.setItem('deviceId', 'another');
      breakKeychain();
    },
  ],
  [
    'a new iPhone',
    false,
    () => keychain.resetInternetCredentials(`${getBundlePrefixForKeychain()}phone`),
  ],
])(
  'on %s the marks of the phone stay: %s, and those of its consumer in any case',
  async (_, stays, move) => {
    await start();
    const marks = [HAS_BEEN_PROMPTED_FOR_PUSH, keyForSyncedMobilePublicKey('7'), LAST_USER_EMAIL];
    await AsyncStorage.setMany(Object.fromEntries(marks.map(mark => [mark, 'true'])));
    await move();
    await start();
    jest.restoreAllMocks();
    await start();
    const left = await AsyncStorage.getMany(marks);
    expect(marks.map(mark => Boolean(left[mark]))).toEqual([stays, stays, true]);
  },
);

test.each<[Region, string | null, string | null, string]>([
  ['EUROPE', null, 'FR', 'FR'],
  ['EUROPE', null, 'DE', 'GB'],
  ['EUROPE', 'ES', 'FR', 'ES'],
  ['OCEANIA', null, 'US', 'AU'],
])(
  'in %s, last login %s, device in %s: country %s',
  async (region, lastLogin, device, expected) => {
    const before = settings;
    setSettings({ ...before, defaultRegion: region });
    deviceCountry.mockReturnValue(device);
    if (lastLogin) {
      await AsyncStorage.setMany({
        [LAST_USER_EMAIL]: JANE,
        [BASIC_LOGIN_REGION]: region,
        [BASIC_LOGIN_COUNTRY_CODE]: lastLogin,
      });
    }
    const { store } = await start();
    expect(store.getState().consumer).toMatchObject({ region, countryCode: expected });
    expect(context.getCountryCode()).toBe(expected);
    setSettings(before);
  },
);

test.each<[string, (server: ReturnType<typeof fakeBackEnd>) => void]>([
  ['flag service', server => server.fail('/flags', 'no answer')],
  [
    'fingerprint sensor',
    () =>
      jest.spyOn(fingerprintSensor, 'isHardwareDetected').mockReturnValue(new Promise(() => {})),
  ],
])('without an answer of the %s the start goes on', async (_, silence) => {
  await AsyncStorage.setItem(HAS_LAUNCHED_BEFORE, 'true');
  silence(fakeBackEnd());
  const navigator = fakeNavigator();
  startSagas(authRoot);
  await jest.advanceTimersByTimeAsync(60_000);
  expect(navigator.screens).toEqual(['launch']);
  expect(await getDeviceCredential(true)).toBeNull();
});
