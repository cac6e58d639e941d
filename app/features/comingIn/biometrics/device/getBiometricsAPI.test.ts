import * as biometrics from '#/platform/security/biometricEntries';
import { fakeBackEnd, NOT_FOUND, refuse } from '#/test/fakeBackEnd';
import { fakeNavigator } from '#/test/fakeNavigator';
import {
  BiometricsCredentialsInvalid,
  BiometricsLoginBlocked,
  BiometricsLoginCancelled,
  BiometricsLoginError,
  BiometricsSetupError,
} from '../errors';
import { getBiometricsAPI } from './getBiometricsAPI';

jest.mock('#/core/helpers/platform', () => ({ isIOS: false, isAndroid: true, isWeb: false }));
jest.mock('#/platform/security/biometricEntries', () => ({
  __esModule: true,
  ...jest.requireActual('#/platform/security/biometricEntries'),
}));

const { biometricEntries, fingerprintSensor } = biometrics;

const stored = { email: 'Jo@example.com', refreshToken: 'first' };
const failure = (code: string, message = '') => Object.assign(new Error(message), { code });

const withPromptFor = (type: string | null) =>
  jest.spyOn(biometrics, 'getSupportedBiometryType').mockResolvedValue(type);

afterEach(() => jest.restoreAllMocks());

test('keeps one credential and knows whose it is', async () => {
  const api = await getBiometricsAPI();
  expect(await api.isBiometricsLoginAvailable()).toBe(false);

  await api.enableBiometrics(stored);
  expect(await api.isBiometricsLoginAvailable()).toBe(true);
  expect(await api.isBiometricsEnabledForAccount('jo@EXAMPLE.com')).toBe(true);
  expect(await api.isBiometricsEnabledForAccount('li@example.com')).toBe(false);
  expect(await api.isBiometricsEnabledForAccount(null)).toBe(false);

  await api.updateBiometricCredentials({ email: 'li@example.com', refreshToken: 'other' });
  expect(await api.loginWithBiometrics()).toEqual(stored);
  await api.updateBiometricCredentials({ email: 'jo@example.com', refreshToken: 'second' });
  expect(await api.loginWithBiometrics()).toEqual({ ...stored, refreshToken: 'second' });

  await api.disableBiometrics();
  expect(await api.isBiometricsLoginAvailable()).toBe(false);
  await expect(api.loginWithBiometrics()).rejects.toThrow(BiometricsCredentialsInvalid);
});

test.each([
  ['BIOMETRICS_2', '-128', '', BiometricsLoginCancelled],
  ['BIOMETRICS_3', '-25293', '', BiometricsLoginBlocked],
  ['BIOMETRICS_4', 'E_CRYPTO_FAILED', 'Too many attempts. Try later.', BiometricsLoginBlocked],
  ['BIOMETRICS_5', 'E_CRYPTO_FAILED', 'Cancel', BiometricsLoginCancelled],
  ['BIOMETRICS_6', '-1', '', BiometricsLoginError],
])('%s: the prompt fails with %s "%s"', async (errorCode, code, message, kind) => {
  jest.spyOn(biometricEntries, 'read').mockRejectedValue(failure(code, message));
  const api = await getBiometricsAPI();
  const error = await api.loginWithBiometrics().catch(thrown => thrown);
  expect(error).toBeInstanceOf(kind);
  expect(error).toMatchObject({ errorCode, code });
});

test('offers nothing for a face on Android', async () => {
  withPromptFor('Face');
  jest.spyOn(fingerprintSensor, 'hasEnrolledFingerprints').mockResolvedValue(false);
  const api = await getBiometricsAPI();
  expect(await api.getSupportedBiometryType()).toBe('None');
  await expect(api.enableBiometrics(stored)).rejects.toThrow(BiometricsSetupError);
});

test("shows the app's own screen where the system has no prompt", async () => {
  withPromptFor(null);
  const api = await getBiometricsAPI();
  expect(await api.getSupportedBiometryType()).toBe('Fingerprint');
  await api.enableBiometrics(stored);
  expect(await api.isBiometricsLoginAvailable()).toBe(true);

  const { screens } = fakeNavigator();
  const read = jest.spyOn(biometricEntries, 'read').mockRejectedValueOnce(failure('-128'));
  await expect(api.loginWithBiometrics()).rejects.toThrow(BiometricsLoginCancelled);
  expect(await api.loginWithBiometrics()).toEqual(stored);
  expect(read.mock.lastCall?.[1]).toBeUndefined();
  expect(screens.slice(0, 2)).toEqual(['biometricsCompatLoginScreen', 'back']);
  await api.disableBiometrics();
});

describe('validation', () => {
  const validate = async (login: object, consumer: object, refreshToken = 'first') => {
    fakeBackEnd(
      {
        'POST oceania/v1/login/device': login,
        'GET oceania/v1/consumers': { id: '1', ...consumer },
      },
      NOT_FOUND,
    );
    const api = await getBiometricsAPI();
    return api.validateCredentials({ ...stored, refreshToken }, 'OCEANIA', null);
  };

  test('accepts a credential of the same consumer', async () => {
    await expect(validate({ accessToken: 'a' }, { email: stored.email })).resolves.toBeUndefined();
  });

  test.each([
    ['no access token', {}, {}, 'first', 'BIOMETRICS_11'],
    [
      'another spelling',
      { accessToken: 'a' },
      { email: 'jo@example.com' },
      'first',
      'BIOMETRICS_11',
    ],
    ['a credential that has run out', refuse(401, 'unauthorized'), {}, 'first', 'BIOMETRICS_11'],
    ['no credential', {}, {}, '', 'BIOMETRICS_8'],
  ])('refuses %s', async (_, login, consumer, refreshToken, errorCode) => {
    const error = await validate(login, consumer, refreshToken).catch(thrown => thrown);
    expect(error).toBeInstanceOf(BiometricsCredentialsInvalid);
    expect(error.errorCode).toBe(errorCode);
  });

  test('takes a lost connection for no refusal', async () => {
    const lost = validate(new TypeError('Failed to fetch'), {});
    await expect(lost).rejects.toThrow(BiometricsLoginError);
  });
});
