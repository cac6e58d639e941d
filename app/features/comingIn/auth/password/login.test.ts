import AsyncStorage from '@react-native-async-storage/async-storage';

import { setSettings, settings } from '#/core/config/settings';
import { COUNTRY_CODES_BY_REGION, type Region } from '#/core/constants/regions';
import { LAST_USER_EMAIL } from '#/core/constants/storageKeys';
import { setFlags } from '#/core/featureFlags/actions';
import { NavigationService } from '#/core/navigation/NavigationService';
import requestRoot from '#/core/requests/sagas';
import { FETCH_CONSUMER_SUCCESS } from '#/features/account/consumer/actions';
import { UPDATE_BIOMETRICS_CREDENTIALS } from '#/features/comingIn/biometrics/actions';
import { POST_AUTH_FLOW } from '#/features/comingIn/launch/actions';
import { forgetCalls, recordedCalls } from '#/platform/measuring/calls.web';
import { loggedMessages } from '#/platform/measuring/crashLog.web';
import { shield } from '#/platform/security/shield';
import { showAlert } from '#/platform/system/alert';
import { type Answer, fakeBackEnd, refuse } from '#/test/fakeBackEnd';
import { fakeNavigator } from '#/test/fakeNavigator';
import { pass, settle } from '#/test/passTime';
import { startSagas } from '#/test/sagaStore';
import {
  SEND_RESET_LINK_REQUEST,
  login,
  request2FAVerificationCheck,
  requestVerificationCode,
} from '../actions';
import { clearAllTokens, getDeviceCredential, storeDeviceCredential } from '../credentialStorage';
import { enablePin, getPinCreds } from '../pin/pinCodeStorage';
import { authRoot } from '../sagas';
import { getIsResetLinkSent } from '../selectors';
import { blockCrossover } from './login';

jest.mock('#/platform/system/alert');
jest.mock('#/platform/device/deviceLanguages', () => ({
  getDeviceLanguages: () => ['en-US'],
}));

const JANE = 'jane@example.com';
const MOBILE = '0400000000';
const PASSWORD = 'Sunny-Day-42';
const SECRETS = [PASSWORD, 'secret-token', 'secret-credential', '654321'];
const TOKEN = { accessToken: 'secret-token', expiresInSeconds: 3600 };

const events = (name: string) =>
  recordedCalls('productAnalytics')
    .filter(({ details }) => details[0] === name)
    .map(({ details }) => details[1]);

const start = async (answers: Record<string, Answer> = {}) => {
  const account = {
    exists: true,
    region: 'NORTH_AMERICA',
    countryCode: 'US',
    email: JANE,
    mobile: MOBILE,
  };
  const server = fakeBackEnd({
    'emails/lookup': account,
    'mobiles/lookup': account,
    'login/basic': TOKEN,
    'two-factor-authentication/check': TOKEN,
    'consumers/device-credentials': { deviceCredential: 'secret-credential' },
    ...answers,
  });
  const navigator = fakeNavigator();
  const navigate = jest.spyOn(NavigationService, 'navigate');
  const store = startSagas(requestRoot, authRoot);
  await settle();
  store.dispatch(setFlags({ 'login-with-phone-number': { enabled: true } }));
  return { server, navigator, navigate, store, auth: () => store.getState().auth };
};

beforeEach(async () => {
  jest.useFakeTimers();
  forgetCalls();
  await AsyncStorage.clear();
  await clearAllTokens();
});

afterEach(async () => {
  jest.useRealTimers();
  jest.restoreAllMocks();
  const keys = await AsyncStorage.getAllKeys();
  const leftBehind = JSON.stringify([
    recordedCalls(),
    loggedMessages(),
    await AsyncStorage.getMany(keys),
  ]);
  for (const secret of SECRETS) expect(leftBehind).not.toContain(secret);
});

test.each([
  { kind: 'email', details: [JANE, ''], path: 'emails/lookup', sent: { email: JANE } },
  { kind: 'phone', details: ['', MOBILE], path: 'mobiles/lookup', sent: { mobile: MOBILE } },
])('a login by $kind starts a session', async ({ kind, details: [email, mobile], path, sent }) => {
  const { server, store, auth, navigator } = await start();
  store.dispatch(login(email, mobile, PASSWORD, 'US'));
  expect(auth().isFetching).toBe(true);
  await settle();

  expect(server.callsOf(path)).toHaveLength(1);
  expect(server.callsOf('login/basic')[0]?.body).toMatchObject({ ...sent, password: PASSWORD });
  expect(events(`Auth - Login with ${kind} and password - Success`)).toEqual([
    { ...sent, region: 'NORTH_AMERICA' },
  ]);
  expect(auth()).toMatchObject({ isAuthenticated: true, isFetching: false });
  expect(store.getState().launch.loginMethod).toBe('EMAIL');
  expect(navigator.current()).toBe('Main');
  expect(store.find(POST_AUTH_FLOW)).toBeDefined();
  expect(await getDeviceCredential()).toBe('secret-credential');
  expect(await AsyncStorage.getItem(LAST_USER_EMAIL)).toBe(email || null);

  await pass(3600 * 1000);
  expect(server.callsOf('login/device')[0]?.body).toMatchObject({
    credential: 'secret-credential',
  });
});

test('a login goes on without the fraud service when that never answers', async () => {
  jest.spyOn(shield, 'getHeaders').mockReturnValue(new Promise(() => {}));
  const { store, auth } = await start();
  store.dispatch(login(JANE, '', PASSWORD, 'US'));
  await pass(10_000);
  expect(auth()).toMatchObject({ isAuthenticated: true, isFetching: false });
});

test.each([
  ['authentication_failure', 'Either the email or password you entered'],
  ['account_locked', 'Your account has been temporarily disabled'],
  ['no_such_code', 'Sorry, we had trouble signing in.'],
])('the refusal "%s" is shown', async (code, message) => {
  const { store, auth } = await start({ 'login/basic': refuse(401, code) });
  store.dispatch(login(JANE, '', PASSWORD, 'US'));
  await settle();
  expect(auth()).toMatchObject({ isFetching: false, isAuthenticated: false, errorKey: code });
  expect(auth().errorMessage).toContain(message);
  expect(events('Auth - Login with email and password - Failed')).toEqual([
    { email: JANE, error: code },
  ]);
});

test('a wrong password of a phone login has a text of its own', async () => {
  const { store, auth } = await start({ 'login/basic': refuse(401, 'authentication_failure') });
  store.dispatch(login('', MOBILE, PASSWORD, 'US'));
  await settle();
  expect(auth().errorMessage).toContain('Either the mobile or password you entered');
});

test('a login by phone number renews PIN and fingerprint once it knows the e-mail', async () => {
  await storeDeviceCredential('older');
  await enablePin('1234', JANE);
  await clearAllTokens();
  const { store } = await start();
  store.dispatch(login('', MOBILE, PASSWORD, 'US'));
  await settle();
  store.dispatch({ type: FETCH_CONSUMER_SUCCESS, data: { email: JANE } });
  await settle();
  const refreshToken = 'secret-credential';
  expect(await getPinCreds()).toMatchObject({ refreshToken });
  expect(store.find(UPDATE_BIOMETRICS_CREDENTIALS.REQUEST)?.payload).toEqual({
    email: JANE,
    refreshToken,
  });
});

test('without a password nobody is asked', async () => {
  const { server, store, auth } = await start();
  const before = server.calls.length;
  store.dispatch(login(JANE, '', '', 'US'));
  await settle();
  expect(auth().errorMessage).toBe('Please enter a password.');
  expect(server.calls).toHaveLength(before);
});

test('an account of the other brand is refused before its password is sent', async () => {
  const { server, store, auth } = await start({
    'emails/lookup': { exists: true, region: 'EUROPE', countryCode: 'GB' },
  });
  store.dispatch(login(JANE, '', PASSWORD, 'US'));
  await settle();
  expect(auth().errorKey).toBe('email_exists_in_another_region');
  expect(server.callsOf('login/basic')).toHaveLength(0);
});

test.each<[Region, string | null, string, boolean]>([
  ['EUROPE', 'EUROPE', 'GB', false],
  ['EUROPE', 'EUROPE', 'AU', true],
  ['EUROPE', 'NORTH_AMERICA', 'GB', true],
  ['EUROPE', null, 'AU', false],
  ['OCEANIA', 'EUROPE', 'GB', true],
  ['OCEANIA', 'NORTH_AMERICA', 'US', false],
  ['NORTH_AMERICA', null, 'GB', false],
])(
  'in a build for %s an account of %s with %s is blocked: %s',
  (build, account, country, blocked) => {
    const before = settings;
    setSettings({ ...before, defaultRegion: build });
    const isBlocked = blockCrossover(account, country, COUNTRY_CODES_BY_REGION);
    setSettings(before);
    expect(isBlocked).toBe(blocked);
  },
);

test('a lost connection is told', async () => {
  const { store, auth } = await start({
    'emails/lookup': new TypeError('Failed to fetch'),
    'login/basic': new TypeError('Failed to fetch'),
  });
  store.dispatch(login(JANE, '', PASSWORD, 'US'));
  await settle();
  expect(auth()).toMatchObject({
    isFetching: false,
    errorMessage: 'Sorry, we had trouble signing in.',
  });
});

test.each([
  ['authentication_declined', 'loginDecline', undefined],
  [
    'FORCE_PASSWORD_RESET_REQUIRED',
    'passwordResetRequired',
    {
      isMobileLogin: true,
      request: { consumerPhoneNumber: `61${MOBILE}`, phoneNumberCountryCode: 'AU' },
    },
  ],
])('"%s" leads to another screen', async (code, screen, params) => {
  const { store, auth, navigate } = await start({ 'login/basic': refuse(403, code) });
  store.dispatch(login('', MOBILE, PASSWORD, 'AU'));
  await settle();
  expect(navigate.mock.lastCall).toEqual(params ? [screen, params] : [screen]);
  expect(auth().isFetching).toBe(false);
  expect(auth().errorMessage).toBeUndefined();
});

test.each([
  [{}, true, 'Sent successfully!'],
  [refuse(500, 'internal_error'), false, 'Something went wrong.'],
])('the link of a forced reset: %j', async (answer, isSent, message) => {
  const { store } = await start({ 'force-password-reset/send-email': answer });
  store.dispatch({ type: SEND_RESET_LINK_REQUEST, request: { consumerEmail: JANE } });
  await settle();
  expect(getIsResetLinkSent(store.getState())).toBe(isSent);
  expect(showAlert).toHaveBeenCalledWith('', message);
});

describe('two-factor check', () => {
  const challenge = async (code = 'LOGIN_2FA_REQUIRED', answers = {}) => {
    const app = await start({ 'login/basic': refuse(403, code), ...answers });
    app.store.dispatch(login(JANE, '', PASSWORD, 'US'));
    await settle();
    return app;
  };

  test.each([
    ['LOGIN_2FA_REQUIRED', true],
    ['login_2fa_required_no_email', false],
  ])('"%s" offers e-mail: %s', async (code, offersEmail) => {
    const { auth, navigate } = await challenge(code);
    expect(navigate.mock.lastCall).toEqual([
      'launch',
      {
        screen: 'twoFactorAuthPrompt',
        params: { mobile: MOBILE, email: JANE, mobileLogin: false },
      },
    ]);
    expect(auth().is2FAEmailAvailable).toBe(offersEmail);
  });

  test('a right code completes the login', async () => {
    const { store, auth, navigator } = await challenge();
    store.dispatch(requestVerificationCode({ email: JANE, sendBy: 'SMS' }));
    await settle();
    expect(navigator.current()).toBe('twoFactorAuthCheck');
    store.dispatch(request2FAVerificationCheck({ email: JANE, code: '654321' }));
    await settle();
    expect(auth()).toMatchObject({ isAuthenticated: true, isPosting: false });
    expect(navigator.current()).toBe('Main');
    expect(store.find(POST_AUTH_FLOW)).toBeDefined();
  });

  test.each([
    ['invalid_sms_code', false],
    ['max_sms_code_attempts', true],
    ['sms_code_not_found', true],
  ])('"%s" leaves the screen: %s', async (code, leaves) => {
    const { store, auth, navigator } = await challenge(undefined, {
      'two-factor-authentication/check': refuse(401, code),
    });
    store.dispatch(request2FAVerificationCheck({ email: JANE, code: '654321' }));
    await settle();
    expect(navigator.screens.at(-1) === 'back').toBe(leaves);
    expect(Boolean(auth().errorMessage)).toBe(!leaves);
    await pass(350);
    expect(auth()).toMatchObject({ isPosting: false, errorKey: code });
  });
});
