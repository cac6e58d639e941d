import AsyncStorage from '@react-native-async-storage/async-storage';

import {
  FIRST_LAUNCH_SKIP,
  HAS_BEEN_PROMPTED_FOR_PIN_CODE,
  HAS_BEEN_PROMPTED_FOR_PUSH,
  HAS_BEEN_PROMPTED_FOR_TOUCH_ID,
  HAS_REGISTERED_LOGGED_IN_BEFORE,
  PIN_CODE_ENABLED_FOR,
} from '#/core/constants/storageKeys';
import { navigateToGuestShop } from '#/core/navigation/actions';
import { NavigationService } from '#/core/navigation/NavigationService';
import requestRoot from '#/core/requests/sagas';
import { consumerRoot } from '#/features/account/consumer/sagas';
import {
  PIN_CODE_SET,
  credentialReceived,
  loginSuccess,
  newAccessTokenReceived,
  signOut,
} from '#/features/comingIn/auth/actions';
import {
  getDeviceCredential,
  storeDeviceCredential,
} from '#/features/comingIn/auth/credentialStorage';
import { authRoot } from '#/features/comingIn/auth/sagas';
import { getAuthErrorMessage } from '#/features/comingIn/auth/selectors';
import { enableBiometrics, getBiometricsStatus } from '#/features/comingIn/biometrics/actions';
import {
  LAUNCH_WITH_NOTIFICATION,
  POST_AUTH_FAILED,
  POST_AUTH_FINISHED,
  POST_AUTH_NON_CRITICAL_FAILED,
  PRELOAD_FAILURE,
  PRELOAD_NON_CRITICAL_FAILED,
  PRELOAD_SUCCESS,
  postAuthFlow,
  postAuthNext,
} from '#/features/comingIn/launch/actions';
import { keyForSyncedMobilePublicKey } from '#/features/inStore/lumoraCard/pinKeyNames';
import { cardsRoot } from '#/features/paying/cards/sagas';
import { GET_CONSUMER_TINDLE_PAYMENT_REQUEST } from '#/features/paying/tindlePay/actions';
import { forgetCalls, recordedCalls } from '#/platform/measuring/calls.web';
import { type Answer, fakeBackEnd, refuse } from '#/test/fakeBackEnd';
import { fakeNavigator } from '#/test/fakeNavigator';
import { pass, settle } from '#/test/passTime';
import { startSagas } from '#/test/sagaStore';
import { featureLoads } from './featureLoads';
import { postLoginRoot } from './sagas';

jest.mock('#/platform/system/alert');
jest.mock('#/platform/device/deviceLanguages', () => ({ getDeviceLanguages: () => ['en-US'] }));

const JANE = 'jane@example.com';
const CONSUMER = { id: '7', email: JANE, profileConfirmed: true, countryCode: 'US' };
const REDESIGN = 'registration-redesign-v1';
const FIRST_LAUNCH = 'first-launch-notification-biometrics-pin-skip';
const DAY = 86_400_000;

const logIn = async ({
  flags = [],
  answers = {},
}: { flags?: string[]; answers?: Record<string, Answer> } = {}) => {
  const server = fakeBackEnd({
    '/flags': Object.fromEntries(flags.map(name => [name, { enabled: true }])),
    '/v1/consumers': CONSUMER,
    'consumers/card-configuration': [],
    ...answers,
  });
  const navigator = fakeNavigator();
  const store = startSagas(postLoginRoot, requestRoot, cardsRoot, consumerRoot);
  store.dispatch(getBiometricsStatus.succeeded(false, 'FaceID', false));
  store.dispatch(newAccessTokenReceived({ accessToken: 'token', expiresInSeconds: 3600 }, JANE));
  store.dispatch(postAuthFlow());
  await settle();
  return { server, navigator, store };
};

const mark = (...keys: string[]) =>
  AsyncStorage.setMany(Object.fromEntries(keys.map(key => [key, 'true'])));

/** Storage that can't read one entry. */
const breakEntry = (entry: string) => {
  const getItem = AsyncStorage.getItem.bind(AsyncStorage);
  jest
    .spyOn(AsyncStorage, 'getItem')
    .mockImplementation(key =>
      key === entry ? Promise.reject(new Error('broken')) : getItem(key),
    );
};

beforeEach(async () => {
  jest.useFakeTimers({ now: new Date('2026-03-01T10:00:00Z') });
  await AsyncStorage.clear();
});

afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

test('shows one prompt after the other, then the tabs', async () => {
  const { navigator, store } = await logIn();
  expect(navigator.screens).toEqual(['appLoad', 'registerForPushNotifications']);
  expect(store.getState().device.splashScreenEnabled).toBe(false);

  store.dispatch(postAuthNext());
  await settle();
  expect(navigator.screens.slice(2)).toEqual(['back', 'biometricsRegistrationPrompt']);
  store.dispatch(enableBiometrics.failed());
  await settle();
  expect(navigator.current()).toBe('pinCodePrompt');
  expect(store.getState().device.splashScreenEnabled).toBe(true);
  expect(store.find(POST_AUTH_FINISHED)).toBeUndefined();
  store.dispatch({ type: PIN_CODE_SET, pinCodeEnabledFor: JANE });
  await settle();

  expect(store.find(POST_AUTH_FINISHED)).toBeDefined();
  expect(navigator.current()).toBe('tabRoot');
  expect(store.getState().auth).toMatchObject({ isAuthenticated: true, isFetching: false });
  const marks = [
    HAS_BEEN_PROMPTED_FOR_PUSH,
    HAS_BEEN_PROMPTED_FOR_TOUCH_ID,
    HAS_BEEN_PROMPTED_FOR_PIN_CODE,
  ];
  expect(Object.values(await AsyncStorage.getMany(marks))).toEqual(['true', 'true', 'true']);

  const next = await logIn();
  expect(next.navigator.screens).toEqual(['appLoad', 'tabRoot']);
});

test("a guest who logs in leaves the guests' tree", async () => {
  await mark(
    HAS_BEEN_PROMPTED_FOR_PUSH,
    HAS_BEEN_PROMPTED_FOR_TOUCH_ID,
    HAS_BEEN_PROMPTED_FOR_PIN_CODE,
  );
  const { navigator, store } = await logIn();
  NavigationService.dispatch(navigateToGuestShop());
  store.dispatch(postAuthFlow());
  await settle();
  expect(navigator.screens.slice(-3)).toEqual(['stores', 'Main', 'tabRoot']);
});

test('offers biometrics and PIN on one screen, and notes both as offered', async () => {
  await mark(HAS_BEEN_PROMPTED_FOR_PUSH, HAS_BEEN_PROMPTED_FOR_TOUCH_ID);
  const navigate = jest.spyOn(NavigationService, 'navigate');
  const { store, navigator } = await logIn({ flags: [REDESIGN] });
  expect(navigate).toHaveBeenLastCalledWith('launch', {
    screen: 'quickLoginOptionsPrompt',
    params: { shouldPromptForTouchId: false, shouldPromptForPinLogin: true },
  });
  store.dispatch(postAuthNext());
  await settle();
  expect(navigator.current()).toBe('tabRoot');
  expect(await AsyncStorage.getItem(HAS_BEEN_PROMPTED_FOR_PIN_CODE)).toBe('true');
});

test.each([
  ['john@example.com', 'quickLoginOptionsPrompt'],
  [JANE, 'tabRoot'],
])('on a phone with the PIN of %s, "%s" comes next', async (pinOwner, screen) => {
  await mark(HAS_BEEN_PROMPTED_FOR_PUSH, HAS_BEEN_PROMPTED_FOR_TOUCH_ID);
  await AsyncStorage.setItem(PIN_CODE_ENABLED_FOR, pinOwner);
  const { navigator } = await logIn({ flags: [REDESIGN] });
  expect(navigator.current()).toBe(screen);
});

test('holds the prompts back for a day where the first launch skips them', async () => {
  const flags = [REDESIGN, FIRST_LAUNCH];
  const first = await logIn({ flags });
  expect(first.navigator.current()).toBe('tabRoot');
  expect(await AsyncStorage.getItem(FIRST_LAUNCH_SKIP)).toBe('true');
  expect(await AsyncStorage.getItem(HAS_BEEN_PROMPTED_FOR_PUSH)).toBeNull();

  jest.setSystemTime(Date.now() + DAY);
  const sameDay = await logIn({ flags: [REDESIGN] });
  expect(sameDay.navigator.current()).toBe('tabRoot');

  jest.setSystemTime(Date.now() + 60_000);
  const later = await logIn({ flags: [REDESIGN] });
  expect(later.navigator.current()).toBe('registerForPushNotificationsV2');
  later.store.dispatch(postAuthNext());
  await settle();
  expect(later.navigator.current()).toBe('quickLoginOptionsPrompt');
});

test.each([HAS_BEEN_PROMPTED_FOR_PUSH, FIRST_LAUNCH_SKIP])(
  'a prompt that cannot read "%s" is passed over',
  async entry => {
    breakEntry(entry);
    const { store, navigator } = await logIn();
    expect(store.find(POST_AUTH_NON_CRITICAL_FAILED)?.errorMessage).toBe(
      'PUSH NOTIFICATION PROMPT FAILED Error: broken',
    );
    expect(navigator.current()).toBe('biometricsRegistrationPrompt');
  },
);

test.each([
  { flags: [], screen: 'registerName' },
  { flags: [REDESIGN], screen: 'registrationContainer' },
])('without a profile "$screen" comes first, and can open help', async ({ flags, screen }) => {
  forgetCalls();
  const answers = { '/v1/consumers': { ...CONSUMER, profileConfirmed: false } };
  const { store, navigator } = await logIn({ flags, answers });
  expect(navigator.current()).toBe(screen);
  expect(await AsyncStorage.getItem(HAS_REGISTERED_LOGGED_IN_BEFORE)).toBeNull();
  expect(store.find(POST_AUTH_FINISHED)).toBeUndefined();
  expect(recordedCalls('helpDesk')).toContainEqual(
    expect.objectContaining({ operation: 'initialize' }),
  );
});

test.each(['/v1/consumers', 'consumers/card-configuration'])(
  'when "%s" cannot be loaded, the login screen tells, and can open the help centre',
  async path => {
    forgetCalls();
    const { store, navigator } = await logIn({
      answers: { [path]: refuse(500, 'internal_error') },
    });
    expect(store.find(PRELOAD_FAILURE)).toBeDefined();
    expect(store.find(POST_AUTH_FAILED)).toBeDefined();
    expect(navigator.stack()).toEqual(['launchRoot', 'login']);
    expect(getAuthErrorMessage(store.getState())).toBe('Something went wrong. Please try again.');
    expect(store.getState()).toMatchObject({
      auth: { isFetching: false },
      launch: { isFetching: false },
    });
    expect(recordedCalls('helpDesk')).toContainEqual(
      expect.objectContaining({ operation: 'initialize' }),
    );
  },
);

test('an account that cannot be loaded leaves no session to the next consumer', async () => {
  const store = startSagas(authRoot, postLoginRoot, requestRoot, cardsRoot, consumerRoot);
  fakeNavigator();
  const token = (accessToken: string) => ({ accessToken, expiresInSeconds: 3600 });
  const server = fakeBackEnd({
    '/v1/consumers': refuse(500, 'internal_error'),
    'device-credentials': { deviceCredential: "jane's" },
    'login/device': token("john's"),
  });
  await settle();
  store.dispatch(loginSuccess(token("jane's")));
  store.dispatch(newAccessTokenReceived(token("jane's"), JANE));
  await settle();
  store.dispatch(postAuthFlow());
  await settle();
  expect(store.getState().auth).toMatchObject({ isAuthenticated: false, token: null });
  expect(await getDeviceCredential(true)).toBeNull();

  server.answers['/v1/consumers'] = CONSUMER;
  await storeDeviceCredential("john's");
  store.dispatch(credentialReceived("john's", undefined, 'touch_id'));
  store.dispatch(postAuthFlow());
  await settle();
  expect(server.callsOf('/v1/consumers').at(-1)?.token).toBe("Bearer john's");
});

test('a step that fails after the login undoes nothing', async () => {
  await mark(
    HAS_BEEN_PROMPTED_FOR_PUSH,
    HAS_BEEN_PROMPTED_FOR_TOUCH_ID,
    HAS_BEEN_PROMPTED_FOR_PIN_CODE,
  );
  breakEntry(keyForSyncedMobilePublicKey(CONSUMER.id));
  const { store, navigator } = await logIn({ flags: ['use-native-card-pin-flow'] });
  expect(store.find(PRELOAD_NON_CRITICAL_FAILED)?.errorMessage).toBe(
    'APP KEY FAILED Error: broken',
  );
  expect(store.find(POST_AUTH_FAILED)).toBeUndefined();
  expect(navigator.current()).toBe('tabRoot');
});

test('flags that cannot be loaded hold nobody up', async () => {
  const { store } = await logIn({ answers: { '/flags': () => new Promise(() => {}) } });
  expect(store.find(PRELOAD_SUCCESS)).toBeUndefined();
  await pass(20_000);
  expect(store.find(PRELOAD_SUCCESS)).toBeDefined();
});

test('neither favorites without an answer nor a feature that fails hold up the others', async () => {
  jest.spyOn(featureLoads[0], 'action').mockImplementation(() => {
    throw new Error('broken');
  });
  const { store } = await logIn();
  await pass(20_000);
  expect(store.find(PRELOAD_FAILURE)).toBeUndefined();
  expect(store.find(GET_CONSUMER_TINDLE_PAYMENT_REQUEST)).toBeDefined();
});

test('the notice that opened the app is handed over once the tabs are there', async () => {
  await mark(
    HAS_BEEN_PROMPTED_FOR_PUSH,
    HAS_BEEN_PROMPTED_FOR_TOUCH_ID,
    HAS_BEEN_PROMPTED_FOR_PIN_CODE,
  );
  const { store } = await logIn();
  store.dispatch({
    type: LAUNCH_WITH_NOTIFICATION,
    notificationData: { type: 'ORDER_UPDATED', payload: '{"orderId":"1"}' },
  });
  store.dispatch(postAuthFlow());
  await settle();
  expect(store.find('ORDER_UPDATED')).toBeUndefined();
  await pass(5000);
  expect(store.find('ORDER_UPDATED')).toEqual({ type: 'ORDER_UPDATED', payload: { orderId: '1' } });
});

test('a sign-out ends the sequence', async () => {
  let answer = (_body: unknown) => {};
  const store = startSagas(authRoot, postLoginRoot, requestRoot, cardsRoot, consumerRoot);
  const navigator = fakeNavigator();
  fakeBackEnd({ '/v1/consumers': () => new Promise(resolve => (answer = resolve)) });
  await settle();
  store.dispatch(newAccessTokenReceived({ accessToken: 'token', expiresInSeconds: 3600 }, JANE));
  store.dispatch(postAuthFlow());
  await settle();
  store.dispatch(signOut());
  await settle();
  const screens = [...navigator.screens];
  answer(CONSUMER);
  await settle();
  expect(store.find(PRELOAD_SUCCESS)).toBeUndefined();
  expect(store.getState().auth.isAuthenticated).toBe(false);
  expect(navigator.screens).toEqual(screens);
});
