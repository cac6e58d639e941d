import { initialiseLocale } from '#/core/i18n/locale';
import { deviceLoginFailure, deviceLoginSuccess } from '#/features/comingIn/auth/actions';
import { launch } from './reducer';

test('a log-in by the device that fails is told, until one succeeds', async () => {
  await initialiseLocale('NORTH_AMERICA');
  const failed = launch(undefined, deviceLoginFailure('lost'));
  expect(failed.errorMessage).toBe("Sorry, we couldn't log you in.");
  const token = { accessToken: 'a', expiresInSeconds: 60 };
  expect(launch(failed, deviceLoginSuccess(token)).errorMessage).toBeNull();
});
