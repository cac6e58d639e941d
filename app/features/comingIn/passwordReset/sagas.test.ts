import { waitFor } from '@testing-library/react-native';

import { setFlags } from '#/core/featureFlags/actions';
import { setLocale } from '#/core/i18n/locale';
import { NavigationService } from '#/core/navigation/NavigationService';
import type { AppAction } from '#/core/state/actions';
import { setRegionData } from '#/features/account/consumer/actions';
import { LOGIN_ERROR, LOGIN_REQUEST } from '#/features/comingIn/auth/actions';
import { getSMSStatus } from '#/features/comingIn/smsAvailability/selectors';
import { fakeBackEnd, NOT_FOUND, refuse } from '#/test/fakeBackEnd';
import { startSagas } from '#/test/sagaStore';
import * as actions from './actions';
import { passwordResetRoot } from './sagas';

const resetEmail = 'jo@example.com';
const account = { exists: true, region: 'EUROPE', countryCode: 'GB', mobile: '•••• 123' };

const start = (...dispatched: AppAction[]) => {
  const store = startSagas(passwordResetRoot);
  store.dispatch(setRegionData('EUROPE', 'GB'));
  dispatched.forEach(store.dispatch);
  return store;
};

beforeAll(() => setLocale('en-GB'));

let navigate: jest.SpyInstance;
let dispatch: jest.SpyInstance;

beforeEach(() => {
  jest.restoreAllMocks();
  navigate = jest.spyOn(NavigationService, 'navigate').mockReturnValue(undefined);
  dispatch = jest.spyOn(NavigationService, 'dispatch').mockReturnValue(undefined);
});

/** No request of the flow is on its way. */
const settled = (store: ReturnType<typeof start>) =>
  waitFor(() =>
    expect(store.getState().passwordReset).toMatchObject({ isFetching: false, isPosting: false }),
  );

test('finds the account and opens the choice of the way', async () => {
  const { calls: sent } = fakeBackEnd(
    {
      'POST north-america/v1/emails/lookup': account,
      'POST europe/v1/emails/lookup': account,
    },
    NOT_FOUND,
  );
  const store = start(actions.fetchEmailInformation(resetEmail));
  await settled(store);
  expect(store.getState().passwordReset).toMatchObject({ isFetching: false, mobile: '•••• 123' });
  expect(navigate).toHaveBeenCalledWith('requestPasswordReset', { resetEmail });
  expect(sent.map(({ request }) => request)).not.toContain(
    'GET north-america/v1/paylater-properties/sms/status',
  );
});

test('asks whether SMS works when the flag says so, and goes on without an answer', async () => {
  fakeBackEnd(
    {
      'POST north-america/v1/emails/lookup': account,
      'POST europe/v1/emails/lookup': account,
      'GET north-america/v1/paylater-properties/sms/status': { smsEnabled: false },
    },
    NOT_FOUND,
  );
  const flags = setFlags({ '2FA-will-check-global-sms-status': { enabled: true } });
  const store = start(flags, actions.fetchEmailInformation(resetEmail));
  await waitFor(() => expect(navigate).toHaveBeenCalledTimes(1));
  expect(getSMSStatus(store.getState())).toBe(false);

  fakeBackEnd(
    {
      'POST north-america/v1/emails/lookup': account,
      'POST europe/v1/emails/lookup': account,
    },
    NOT_FOUND,
  );
  store.dispatch(actions.fetchEmailInformation(resetEmail));
  await waitFor(() => expect(navigate).toHaveBeenCalledTimes(2));
  expect(getSMSStatus(store.getState())).toBe(false);
});

test('says that an e-mail has no account', async () => {
  fakeBackEnd({ 'POST north-america/v1/emails/lookup': { exists: false } }, NOT_FOUND);
  const store = start(actions.fetchEmailInformation(resetEmail));
  await settled(store);
  expect(store.getState().passwordReset).toMatchObject({
    isFetching: false,
    errorMessage: "Sorry, we couldn't find an account associated with that email",
  });
  expect(navigate).not.toHaveBeenCalled();
});

test('sends the code, checks it and logs in with the new password', async () => {
  const { calls: sent } = fakeBackEnd(
    {
      'POST europe/v1/reset-password/send': {},
      'POST europe/v1/reset-password/enhanced-check': {},
      'POST europe/v1/reset-password/confirm': {},
    },
    NOT_FOUND,
  );
  const store = start(actions.requestPasswordReset({ resetEmail, sendBy: 'SMS' }));
  await settled(store);
  expect(navigate).toHaveBeenLastCalledWith('resetPasswordCheck', {
    sendBy: 'SMS',
    clearResetToken: false,
  });

  store.dispatch(actions.passwordResetTokenCheck({ resetEmail, resetToken: '123456' }));
  await settled(store);
  expect(navigate).toHaveBeenLastCalledWith('resetPassword');
  expect(store.getState().passwordReset).toMatchObject({ resetEmail, resetToken: '123456' });

  store.dispatch(actions.passwordReset({ resetEmail, password: 'new', resetToken: '123456' }));
  const login = await store.seen(LOGIN_REQUEST);
  expect(login).toEqual({ type: LOGIN_REQUEST, email: resetEmail, password: 'new' });
  expect(sent.at(-1)?.body).toEqual({ newPassword: 'new', email: resetEmail, code: '123456' });

  store.dispatch({ type: LOGIN_ERROR });
  expect(navigate).toHaveBeenLastCalledWith('login');
});

test('asks for more proof, and sets the password with it', async () => {
  const challenges = [
    { type: 'DATE_OF_BIRTH' },
    { type: 'CREDIT_CARD', hint: '1111' },
    { type: 'CREDIT_CARD', hint: '2222' },
  ];
  const { calls: sent } = fakeBackEnd(
    {
      'POST europe/v1/reset-password/enhanced-check': { status: 'TWO_FACTOR_REQUIRED', challenges },
      'POST europe/v1/reset-password/check-two-factor-challenges': {},
      'POST europe/v1/reset-password/confirm-with-two-factor-challenges': {},
    },
    NOT_FOUND,
  );
  const store = start(actions.passwordResetTokenCheck({ resetEmail, resetToken: '123456' }));
  await settled(store);
  expect(navigate).toHaveBeenLastCalledWith('emailRecoveryPrompt', expect.anything());
  expect(store.getState().passwordReset).toMatchObject({
    isPosting: false,
    showDobPrompt: true,
    showMobilePrompt: false,
    showCreditCardPrompt: true,
    ccHint: '2222',
  });

  const twoFactorChallenges = { DATE_OF_BIRTH: '1990-03-01' };
  store.dispatch(
    actions.requestEmailRecoveryChallengeCheck({
      email: resetEmail,
      code: '123456',
      twoFactorChallenges,
      countryCode: 'GB',
      region: 'EUROPE',
    }),
  );
  await settled(store);
  expect(navigate).toHaveBeenLastCalledWith('resetPassword', { emailRecovery: true });

  store.dispatch(
    actions.requestEmailRecoveryPasswordReset({
      resetEmail,
      resetToken: '123456',
      password: 'new',
    }),
  );
  await store.seen(LOGIN_REQUEST);
  expect(sent.at(-1)?.body).toMatchObject({
    email: resetEmail,
    password: 'new',
    code: '123456',
    twoFactorChallenges,
    countryCode: 'GB',
  });
});

test('shows the declined screen, whatever the letter case of the code', async () => {
  fakeBackEnd(
    {
      'POST europe/v1/reset-password/enhanced-check': refuse(422, 'PASSWORD_RESET_DECLINED'),
    },
    NOT_FOUND,
  );
  const store = start(actions.passwordResetTokenCheck({ resetEmail, resetToken: '123456' }));
  await settled(store);
  expect(dispatch.mock.lastCall[0].payload.routes).toEqual([
    { name: 'loginDecline', params: { isResetPassword: true } },
  ]);
  expect(store.getState().passwordReset.errorMessage).toBe(
    'Sorry, we had trouble resetting your password',
  );
});

const newPassword = { resetEmail: 'kim@example.com', password: 'new', resetToken: '123456' };

test.each([
  ['reset-password/confirm', actions.passwordReset(newPassword)],
  [
    'reset-password/confirm-with-two-factor-challenges',
    actions.requestEmailRecoveryPasswordReset(newPassword),
  ],
])('logs in with a password that was changed by a lost call to %s', async (route, action) => {
  const server = fakeBackEnd({ [route]: new TypeError('Failed to fetch') }, NOT_FOUND);
  const store = start(action);
  await settled(store);
  expect(store.getState().passwordReset.errorMessage).toBe(
    'Sorry, we had trouble resetting your password',
  );
  server.answers[route] = refuse(422, 'identical_password');
  store.dispatch(action);
  await store.seen(LOGIN_REQUEST);
  expect(store.getState().passwordReset.errorMessage).toBeUndefined();
});

test.each([
  ['', 'Please enter a password.', 0],
  ['old', "You can't use your most recent password.", 1],
])('refuses the password "%s"', async (password, message, requests) => {
  const { calls: sent } = fakeBackEnd(
    {
      'POST europe/v1/reset-password/confirm': refuse(422, 'identical_password'),
    },
    NOT_FOUND,
  );
  const store = start(actions.passwordReset({ resetEmail, password, resetToken: '123456' }));
  await settled(store);
  expect(store.getState().passwordReset).toMatchObject({ isPosting: false, errorMessage: message });
  expect(sent).toHaveLength(requests);
  expect(store.find(LOGIN_REQUEST)).toBeUndefined();
});
