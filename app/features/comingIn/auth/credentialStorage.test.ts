import AsyncStorage from '@react-native-async-storage/async-storage';

import { forgetCalls, recordedCalls } from '#/platform/measuring/calls.web';
import * as keychain from '#/platform/security/keychain';
import {
  clearAllTokens,
  getDeviceCredential,
  getDeviceCredentialSecondsPassed,
  getRegistrationId,
  saveLoginCreds,
  storeDeviceCredential,
  storeRegistrationId,
} from './credentialStorage';
import { disablePin, enablePin, getPinCreds } from './pin/pinCodeStorage';

const JANE = 'jane@example.com';

const credentialFailures = () =>
  recordedCalls('appAnalytics')
    .flatMap(({ details }) => details)
    .filter(detail => typeof detail === 'object')
    .map(detail => (detail as { metric: string }).metric);

beforeEach(async () => {
  jest.useFakeTimers({ now: new Date('2026-03-01T10:00:00Z') });
  forgetCalls();
  await AsyncStorage.clear();
  await clearAllTokens();
  await disablePin();
});

afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

test('a device credential counts as fresh for less than an hour', async () => {
  await storeDeviceCredential('credential');
  jest.setSystemTime(new Date('2026-03-01T10:59:59Z'));
  expect(await getDeviceCredential()).toBe('credential');

  jest.setSystemTime(new Date('2026-03-01T11:00:00Z'));
  expect(await getDeviceCredentialSecondsPassed()).toBe(3600);
  expect(await getDeviceCredential()).toBeNull();
  expect(credentialFailures()).toEqual(['failure_credential_expired']);
  expect(await getDeviceCredential(true)).toBe('credential');
});

test('a credential whose time is unknown counts as fresh', async () => {
  await storeDeviceCredential('credential');
  const read = keychain.getInternetCredentials;
  jest
    .spyOn(keychain, 'getInternetCredentials')
    .mockImplementation(async server => !server.endsWith('timestamp') && read(server));
  expect(await getDeviceCredential()).toBe('credential');
});

test('an unreadable keychain counts as no credential', async () => {
  jest.spyOn(keychain, 'getInternetCredentials').mockRejectedValue(new Error('locked'));
  expect(await getDeviceCredential(true)).toBeNull();
  expect(credentialFailures()).toEqual(['failure_credential_not_accessible']);
});

test('clearing the tokens ends the sign-up in progress and leaves the PIN alone', async () => {
  await saveLoginCreds('credential', JANE, 'EUROPE', 'GB');
  await enablePin('1234', JANE, 'EUROPE', 'GB');
  await storeRegistrationId('registration');
  await clearAllTokens();
  expect(await getDeviceCredential(true)).toBeNull();
  expect(await getRegistrationId()).toBeNull();
  expect(await getPinCreds()).toEqual({
    refreshToken: 'credential',
    pinCode: '1234',
    region: 'EUROPE',
    countryCode: 'GB',
  });
});

test('a new login renews the credential behind the PIN of its owner only', async () => {
  await saveLoginCreds('first', JANE);
  await enablePin('1234', JANE);
  await saveLoginCreds('second', 'john@example.com');
  expect(await getPinCreds()).toMatchObject({ refreshToken: 'first' });
  await saveLoginCreds('third', 'Jane@Example.com');
  expect(await getPinCreds()).toMatchObject({ refreshToken: 'third' });
});

test('a log-in goes on where the storage can’t be written', async () => {
  jest.spyOn(AsyncStorage, 'setItem').mockRejectedValue(new Error('full'));
  await saveLoginCreds('credential', JANE, 'EUROPE', 'GB');
  expect(await getDeviceCredential()).toBe('credential');
});
