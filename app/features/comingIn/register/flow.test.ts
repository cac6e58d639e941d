import AsyncStorage from '@react-native-async-storage/async-storage';

import { RIGHT_CODE, SEED_PASSWORD } from '#/backend/state/consumers';
import { BASIC_LOGIN_REGION } from '#/core/constants/storageKeys';
import { GO_BACK } from '#/core/navigation/actions';
import { getCurrentAccessToken, setRegion } from '#/core/requests/context';
import { action } from '#/core/state/actions';
import { getCountryCode } from '#/features/account/consumer/selectors';
import { login, setPinCode, signOut } from '#/features/comingIn/auth/actions';
import { getDeviceCredential, getRegistrationId } from '#/features/comingIn/auth/credentialStorage';
import { getPinCodeEnabledForUser } from '#/features/comingIn/auth/selectors';
import { INACTIVITY_LIMIT } from '#/features/comingIn/auth/session/timeLimits';
import { deviceActions } from '#/features/service/device/actions';
import { recordedCalls } from '#/platform/measuring/calls.web';
import * as keychain from '#/platform/security/keychain.web';
import { refuse } from '#/test/fakeBackEnd';
import { type RunningApp, startApp } from '#/test/startApp';
import { register, registerInProgress, resendVerifyCode, verify, VERIFY_ERROR } from './actions';

const REGISTER = 'POST registrations';
const VERIFY = 'POST registrations/*/verify';

const signUp = register('stranger@mail.test', SEED_PASSWORD, '655500001', 'US');
const backOut = action(GO_BACK, { key: 'verify' });
const rightCode = (app: RunningApp) =>
  verify(app.getState().register.registrationId ?? '', RIGHT_CODE);

const startAtCode = async (flagSet: 'newest' | 'older' = 'newest') => {
  const app = await startApp('jordan', { signedOut: true, flagSet });
  await app.send(signUp);
  return app;
};

afterEach(() => jest.restoreAllMocks());

test('the account is made and kept in the region of its country, whatever an earlier login left', async () => {
  const app = await startApp('jordan', { signedOut: true });
  setRegion('OCEANIA');
  await app.send(register('stranger@mail.test', SEED_PASSWORD, '655500001', 'CA'));
  expect(app.backEnd.callsOf(REGISTER)[0].request).toContain('north-america');
  expect(await AsyncStorage.getItem(BASIC_LOGIN_REGION)).toBe('NORTH_AMERICA');
  expect(await getRegistrationId()).toBe(app.getState().register.registrationId);
  expect(app.getState().register.registrationStep).toBe(2);
  expect(getCountryCode(app.getState())).toBe('CA');
});

test("a sign-up ends the PIN of the consumer before, who can't log in with it any more", async () => {
  const app = await startApp('jordan');
  await app.send(setPinCode('2580'));
  expect(getPinCodeEnabledForUser(app.getState())).toBe(true);
  await app.send(signOut());
  await app.send(signUp);
  await app.send(login(app.consumer.email, '', SEED_PASSWORD, 'US'));
  expect(getPinCodeEnabledForUser(app.getState())).toBe(false);
});

test('a new account takes the place of one that was left at its profile, also at the next start', async () => {
  const app = await startAtCode();
  await app.send(rightCode(app));
  expect(await getDeviceCredential()).not.toBeNull();
  await app.send(register('another@mail.test', SEED_PASSWORD, '655500002', 'US'));
  expect(await getDeviceCredential()).toBeNull();
  expect(getCurrentAccessToken()).toBe('');
  // Nor does the end of that one's session take the code's page away, or a return from reading the SMS.
  await app.pass(INACTIVITY_LIMIT + 60_000);
  await app.send({ type: deviceActions.APP_DID_ENTER_FOREGROUND });
  expect(app.getState().register.registrationStep).toBe(2);
  expect(await getRegistrationId()).toBe(app.getState().register.registrationId);
});

test.each(['no connection', '500', 'no answer'] as const)(
  'with %s the form says so, and nobody hears the password',
  async fault => {
    const app = await startApp('jordan', { signedOut: true });
    app.backEnd.fail(REGISTER, fault);
    await app.send(signUp);
    await app.waitOut();
    expect(app.getState().register).toMatchObject({
      registrationStep: 1,
      isFetching: false,
      errorMessage: 'Sorry, we had trouble registering you',
    });
    expect(await getRegistrationId()).toBeNull();
    expect(JSON.stringify(recordedCalls())).not.toContain(SEED_PASSWORD);
  },
);

test('a keychain that fails after the right code refuses nothing', async () => {
  const app = await startAtCode();
  jest.spyOn(keychain, 'resetInternetCredentials').mockRejectedValueOnce(new Error('Locked'));
  await app.send(rightCode(app));
  expect(app.find(VERIFY_ERROR)).toBeUndefined();
  expect(app.navigator.current()).toBe('registrationContainer');
  expect(app.getState().register.registrationStep).toBe(3);
});

test('a keychain that stores nothing refuses nothing, and the next start is in the right region', async () => {
  const app = await startApp('jordan', { signedOut: true });
  jest.spyOn(keychain, 'setInternetCredentials').mockRejectedValue(new Error('Full'));
  await app.send(signUp);
  await app.send(rightCode(app));
  expect(app.getState().register.registrationStep).toBe(3);
  expect(await AsyncStorage.getItem(BASIC_LOGIN_REGION)).toBe('NORTH_AMERICA');
});

test.each([RIGHT_CODE, '000000'])(
  'the code %s, typed while the right one is on its way, refuses nothing',
  async code => {
    const app = await startAtCode();
    const release = app.backEnd.hold(VERIFY);
    await app.send(rightCode(app));
    await app.send(verify(app.getState().register.registrationId ?? '', code));
    release();
    await app.settle();
    expect(app.find(VERIFY_ERROR)).toBeUndefined();
    expect(app.getState().register.registrationStep).toBe(3);
  },
);

test.each([1, 2])('an account whose making went untold, %i times, is logged in to', async times => {
  const app = await startAtCode();
  const code = rightCode(app);
  if (times === 1) app.backEnd.failOnce(VERIFY, 'lost after accepted');
  else app.backEnd.fail(VERIFY, 'lost after accepted');
  await app.send(code);
  app.backEnd.mend();
  if (times === 2) await app.send(code);
  expect(app.navigator.stack()).toEqual(['launchRoot', 'login']);
  expect(app.getState().auth.userEmail).toBe('stranger@mail.test');
  expect(await getRegistrationId()).toBeNull();
});

test('a code that may be wrong, as its first answer was lost, gets a new one', async () => {
  const app = await startAtCode();
  const answers = [new TypeError('Failed to fetch'), refuse(404, 'registration_not_found')];
  app.backEnd.answers[VERIFY] = () => answers.shift();
  await app.send(rightCode(app));
  expect(app.navigator.current()).not.toBe('login');
  expect(app.getState().register).toMatchObject({
    isFetching: false,
    successNotice: 'The code has been re-sent to your mobile number',
  });
});

test('a sign-up that isn’t found leads to the log-in only once a new code is asked for', async () => {
  const app = await startAtCode();
  await app.send(registerInProgress('over'), verify('over', RIGHT_CODE));
  expect(app.getState().register.errorMessage).toBe(
    'Sorry! That code is incorrect. Please try again.',
  );
  expect(app.navigator.current()).not.toBe('login');
  await app.send(resendVerifyCode('over'));
  expect(app.navigator.current()).toBe('login');
});

test("a record that doesn't load after the right code leads to the login", async () => {
  const app = await startAtCode();
  app.backEnd.fail('GET consumers', '500');
  await app.send(rightCode(app));
  expect(app.backEnd.callsOf('GET consumers')).toHaveLength(2);
  expect(app.navigator.current()).toBe('login');
});

test('the fourth new code is refused, without a notice', async () => {
  const app = await startAtCode();
  const resend = resendVerifyCode(app.getState().register.registrationId ?? '');
  for (let count = 0; count < 4; count += 1) await app.send(resend);
  expect(app.getState().register).toMatchObject({
    isPosting: false,
    successNotice: undefined,
    errorMessage: expect.stringContaining('maximum number of attempts'),
  });
});

test('who is told of an account and logs in to it meets its profile step without that refusal', async () => {
  const app = await startApp('new', { signedOut: true });
  await app.send(register('new@mail.test', SEED_PASSWORD, '655500001', 'US'));
  expect(app.getState().register.errorKey).toBe('conflict');
  await app.send(login('new@mail.test', '', SEED_PASSWORD, 'US'));
  expect(app.navigator.current()).toBe('registrationContainer');
  expect(app.getState().register.errorMessage).toBeUndefined();
});

describe('the first generation', () => {
  test('is left by its own way back alone', async () => {
    const app = await startAtCode('older');
    await app.send(action(GO_BACK, {}));
    expect(app.navigator.current()).toBe('verify');
    await app.send(backOut);
    expect(app.navigator.current()).not.toBe('verify');
    expect(await getRegistrationId()).toBeNull();
  });

  test("doesn't tell a new sign-up that its code was sent again", async () => {
    const app = await startAtCode('older');
    await app.send(resendVerifyCode(app.getState().register.registrationId ?? ''));
    await app.send(backOut);
    await app.send(signUp);
    expect(app.navigator.current()).toBe('verify');
    expect(app.getState().register.successNotice).toBeUndefined();
  });

  test('goes on when a corrected code is accepted after the consumer backed out', async () => {
    const app = await startAtCode('older');
    const release = app.backEnd.hold(VERIFY);
    await app.send(verify(app.getState().register.registrationId ?? '', '000000'));
    await app.send(rightCode(app));
    await app.send(backOut);
    release();
    await app.settle();
    expect(app.navigator.current()).toBe('registerName');
    expect(await getDeviceCredential()).not.toBeNull();
  });
});
