/*
 * Plays a whole session against the real store with a fake back end and navigator: launch,
 * password, second factor, PIN, the prompts after it, a card, a tab press, a screen and a
 * sign-out. Then it checks the recorded calls to outside services twice, first for the events that
 * must be there, then for secrets that must not. The steps build on one another through the shared
 * store, so their order matters.
 */
import { postBottomTabPressedEvent } from '#/core/analytics/actions';
import { navigateToRouteRoutine } from '#/core/navigation/actions';
import type { AppAction } from '#/core/state/actions';
import { APP_DID_MOUNT } from '#/core/state/appDidMount';
import {
  login,
  request2FAVerificationCheck,
  setPinCode,
  signOut,
} from '#/features/comingIn/auth/actions';
import { postAuthNext } from '#/features/comingIn/launch/actions';
import { TOKENIZE_CARD_REQUEST } from '#/features/paying/cards/actions';
import { type RecordedCall, recordedCalls } from '#/platform/measuring/calls.web';
import { loggedMessages } from '#/platform/measuring/crashLog.web';
import { fakeBackEnd, refuse } from '#/test/fakeBackEnd';
import { fakeNavigator } from '#/test/fakeNavigator';
import { store } from '../store';

// Jest lifts these mocks above the imports, so the store is built with them already in place.
jest.mock('#/platform/system/alert');
jest.mock('#/platform/device/deviceLanguages', () => ({ getDeviceLanguages: () => ['en-AU'] }));

const OLIVIA = 'olivia@mail.test';
/**
 * Each value here is typed in or answered by the back end during the test, then searched for in
 * all that was recorded. The email is not among them, because marketing.setEmail is expected to
 * receive it.
 */
const SECRETS = {
  password: 'Sunny-Day-42',
  code: '654321',
  pin: '8520',
  token: 'secret-token',
  credential: 'secret-credential',
  cardNumber: '4111111111111111',
};

const consumer = {
  id: 'olivia-1',
  email: OLIVIA,
  countryCode: 'AU',
  profileConfirmed: true,
  profile: { name: { givenNames: 'Olivia', surname: 'Reed' }, dob: '1990-01-01' },
};

/**
 * Sagas and requests wait on chains of promises. Each turn lets the pending ones go on without
 * moving the fake clock, so longer timers don't fire.
 */
const settle = async () => {
  for (let turn = 0; turn < 80; turn += 1) await jest.advanceTimersByTimeAsync(0);
};

/**
 * Flattens a call into one list, so setUserId with "olivia-1" becomes
 * ["productAnalytics.setUserId", "olivia-1"].
 */
const described = ({ service, operation, details }: RecordedCall) => [
  `${service}.${operation}`,
  ...details,
];

it('tells the outside services of a log-in, a tab, a screen and a sign-out, and none of them a secret', async () => {
  jest.useFakeTimers();
  const account = { exists: true, email: OLIVIA, region: 'OCEANIA', countryCode: 'AU' };
  const token = { accessToken: SECRETS.token, expiresInSeconds: 3600 };
  // The password log-in is refused with a demand for a second factor, which is why the code is
  // sent next. Both later log-in answers share one token, so a single entry in SECRETS covers
  // them.
  fakeBackEnd({
    'emails/lookup': account,
    'login/basic': refuse(401, 'login_2fa_required'),
    'two-factor-authentication/check': token,
    'consumers/device-credentials': { deviceCredential: SECRETS.credential },
    'login/device': token,
    '/v1/consumers': consumer,
    'consumers/card-configuration': [],
    '/flags': { 'screen-analytics-logging': { enabled: true } },
  });
  fakeNavigator();
  // Waiting after each dispatch lets one step finish its work before the next begins.
  const send = async (action: AppAction) => {
    store.dispatch(action);
    await settle();
  };

  await send({ type: APP_DID_MOUNT });
  await send(login(OLIVIA, '', SECRETS.password, 'AU'));
  await send(request2FAVerificationCheck({ email: OLIVIA, code: SECRETS.code }));
  await send(setPinCode(SECRETS.pin));
  for (let prompt = 0; prompt < 4; prompt += 1) await send(postAuthNext());
  // Puts a card number through the store, so that the search for secrets covers it too.
  await send({ type: TOKENIZE_CARD_REQUEST, cardParams: { cardNumber: SECRETS.cardNumber } });
  await send(postBottomTabPressedEvent({ tabName: 'Orders' }));
  await send(navigateToRouteRoutine.trigger({ route: 'ordersManagement' }));
  await send(signOut());
  jest.useRealTimers();

  // Only the presence of these calls is checked: others may come between them, and their order is
  // free. The dobYear of 1990 comes from the consumer's dob of 1990-01-01.
  expect(recordedCalls().map(described)).toEqual(
    expect.arrayContaining([
      ['productAnalytics.setUserId', 'olivia-1'],
      ['marketing.setEmail', OLIVIA],
      ['appAnalytics.setUserProperty', 'dobYear', '1990'],
      ['appAnalytics.logEvent', 'gtag_login_success', undefined],
      ['productAnalytics.logEvent', 'Pin code login - Set up complete', expect.anything()],
      ['appAnalytics.logEvent', 'metric_launch_saga', { metric: 'success' }],
      ['productAnalytics.logEvent', 'Bottom Navigation Tab Click', { tabName: 'Orders' }],
      [
        'productAnalytics.logEvent',
        'Viewed Orders Management - V2',
        { screenName: 'Orders Management', routeName: 'ordersManagement', logParams: {} },
      ],
      ['productAnalytics.logEvent', 'Auth - Log out - Success', undefined],
    ]),
  );
  // A device's random id may hold the digits of a PIN.
  const told = JSON.stringify([recordedCalls().map(described), loggedMessages()]).replaceAll(
    /[\da-f-]{32,}/g,
    '',
  );
  // Keeps the name beside the value, so a failure shows which secret was told.
  const leaked = Object.entries(SECRETS).filter(([, secret]) => told.includes(secret));
  expect(leaked).toEqual([]);
});
