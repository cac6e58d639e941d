import { RIGHT_CODE, SEED_PASSWORD } from '#/backend/state/consumers';
import type { AppAction } from '#/core/state/actions';
import { getEmail } from '#/features/account/consumer/selectors';
import { passwordReset } from '#/features/comingIn/passwordReset/actions';
import { register, verify } from '#/features/comingIn/register/actions';
import * as keychain from '#/platform/security/keychain.web';
import { type RunningApp, startApp } from '#/test/startApp';
import { login, request2FAVerificationCheck } from './actions';
import { getDeviceCredential } from './credentialStorage';

const signUp = register('stranger@mail.test', SEED_PASSWORD, '655500001', 'US');
const verifyWith = (code: string) => (app: RunningApp) =>
  verify(app.getState().register.registrationId ?? '', code);
const checkCode = request2FAVerificationCheck({ email: 'code@mail.test', code: RIGHT_CODE });
const newPassword = passwordReset({
  resetEmail: 'jordan@mail.test',
  resetToken: RIGHT_CODE,
  password: 'Sunny-Day-43',
});

const BEGUN: [string, string, (app: RunningApp) => AppAction, AppAction[]][] = [
  ['a sign-up', 'POST registrations', () => signUp, []],
  ['its code', 'POST registrations/*/verify', verifyWith(RIGHT_CODE), [signUp]],
  ['a code of a log-in', 'POST two-factor-authentication/check', () => checkCode, []],
  ['a new password', 'POST reset-password/confirm', () => newPassword, []],
];

test.each(BEGUN)(
  '%s, given up for a log-in, leaves that alone',
  async (_, route, begin, before) => {
    const app = await startApp('till', { signedOut: true });
    await app.send(...before);
    const release = app.backEnd.delay(route);
    await app.send(begin(app));
    await app.logIn();
    const credential = await getDeviceCredential();
    release();
    await app.pass(1000);
    expect(getEmail(app.getState())).toBe('till@mail.test');
    expect(app.navigator.stack()).toEqual(['tabRoot']);
    expect(await getDeviceCredential()).toBe(credential);
    const { auth, passwordReset: reset, register: held } = app.getState();
    for (const slice of [auth, reset, held]) {
      expect(slice).toMatchObject({ isFetching: false, isPosting: false });
    }
  },
);

test('a log-in that is tried again as soon as its screen is back goes on', async () => {
  const app = await startApp('jordan', { signedOut: true });
  const logIn = login('jordan@mail.test', '', SEED_PASSWORD, 'US');
  const reset = keychain.resetInternetCredentials;
  const slowly = jest.spyOn(keychain, 'resetInternetCredentials').mockImplementation(async name => {
    await new Promise(resolve => setTimeout(resolve, 500));
    await reset(name);
  });
  app.backEnd.failOnce('GET consumers', '500');
  await app.send(logIn);
  while (app.navigator.current() !== 'login') await app.pass(100);
  const release = app.backEnd.hold('POST login/basic');
  await app.send(logIn);
  await app.pass(1000);
  release();
  await app.pass(3000);
  slowly.mockRestore();
  expect(getEmail(app.getState())).toBe('jordan@mail.test');
});
