import { ACCESS_CONTROL, ACCESSIBLE } from 'react-native-keychain/src/enums';

import { settings } from '#/core/config/settings';

const credentials = { email: 'jo@example.com', refreshToken: 'token' };

const mockPhone = { system: 'android', level: 34 };
jest.mock('../device/system', () => ({ getSystemName: () => mockPhone.system }));
jest.mock('../system/permissions', () => ({ getAndroidLevel: () => mockPhone.level }));
jest.mock('./biometricEntries', () => jest.requireActual('./biometricEntries.ts'));

const mockStored = new Map<string, object>();
const mockKeychain = {
  getSupportedBiometryType: async () => (mockPhone.system === 'ios' ? 'FaceID' : 'Fingerprint'),
  canImplyAuthentication: async () => {
    if (mockPhone.system !== 'ios') throw new Error('Android would never answer');
    return true;
  },
  setInternetCredentials: jest.fn(async (server: string, username: string, password: string) =>
    mockStored.set(server, { username, password }),
  ),
  getInternetCredentials: jest.fn(async (server: string) => mockStored.get(server) ?? false),
  hasInternetCredentials: async ({ server }: { server: string }) => mockStored.has(server),
};
jest.mock('react-native-keychain', () => ({
  ...jest.requireActual('react-native-keychain/src/enums'),
  ...mockKeychain,
}));

/** The module of an Android shell, on a phone with one finger enrolled. */
const playVault = () => {
  const entries = new Map<string, object>();
  return {
    isHardwareDetected: async () => true,
    hasPermission: async () => true,
    hasEnrolledFingerprints: async () => true,
    write: async (name: string, username: string, password: string) =>
      void entries.set(name, { username, password }),
    has: async (name: string) => entries.has(name),
    read: jest.fn(async (name: string, _prompt: object | null) => entries.get(name) ?? null),
    remove: async (name: string) => void entries.delete(name),
    addListener: () => {},
    removeListeners: () => {},
  };
};

const start = async (phone: Partial<typeof mockPhone>, FingerprintVault?: object) => {
  Object.assign(mockPhone, { system: 'android', level: 34 }, phone);
  jest.resetModules();
  jest.requireActual('react-native').NativeModules.FingerprintVault = FingerprintVault;
  jest.requireActual('#/core/config/settings').setSettings(settings);
  await jest.requireActual('#/core/i18n/locale').setLocale('en-US');
  const { getBiometricsAPI } = jest.requireActual<
    typeof import('#/features/comingIn/biometrics/device/getBiometricsAPI')
  >('#/features/comingIn/biometrics/device/getBiometricsAPI');
  return getBiometricsAPI();
};

test("Android asks for the finger when it logs in, in the app's words, and never when it writes", async () => {
  const vault = playVault();
  const api = await start({}, vault);
  await api.enableBiometrics(credentials);
  await api.updateBiometricCredentials({ ...credentials, refreshToken: 'renewed' });
  expect(vault.read).not.toHaveBeenCalled();
  expect(await api.loginWithBiometrics()).toMatchObject({ refreshToken: 'renewed' });
  expect(vault.read.mock.lastCall?.[1]).toEqual({ title: 'Log in to Lumora', cancel: 'Cancel' });
  expect(mockKeychain.setInternetCredentials).not.toHaveBeenCalled();
});

test.each([
  ['10', 'BIOMETRICS_2'],
  ['13', 'BIOMETRICS_2'],
  ['7', 'BIOMETRICS_3'],
  ['12', 'BIOMETRICS_6'],
])('a prompt that Android ended with %s fails as %s', async (code, errorCode) => {
  const vault = playVault();
  vault.read.mockRejectedValue(Object.assign(new Error('ended'), { code }));
  const api = await start({}, vault);
  await expect(api.loginWithBiometrics()).rejects.toMatchObject({ errorCode });
});

test('an Android without a prompt leaves it to the app to ask for the finger', async () => {
  const vault = playVault();
  const api = await start({ level: 27 }, vault);
  expect(await api.getSupportedBiometryType()).toBe('Fingerprint');
  await api.enableBiometrics(credentials);
  expect(await api.loginWithBiometrics()).toMatchObject(credentials);
  expect(vault.read.mock.lastCall?.[1]).toBeNull();
});

test('without the vault no finger logs in on Android, not even to what the keychain still holds', async () => {
  await (await start({ system: 'ios' })).enableBiometrics(credentials);
  expect(mockStored.size).toBe(1);

  const api = await start({});
  expect(await api.getSupportedBiometryType()).toBe('None');
  expect(await api.isBiometricsLoginAvailable()).toBe(false);
  await expect(api.loginWithBiometrics()).rejects.toMatchObject({ errorCode: 'BIOMETRICS_7' });
});

test('an iPhone keeps the log-in for the faces that it knows now, and on itself', async () => {
  const api = await start({ system: 'ios' }, playVault());
  await api.enableBiometrics(credentials);
  expect(mockKeychain.setInternetCredentials.mock.lastCall?.at(3)).toEqual({
    accessControl: ACCESS_CONTROL.BIOMETRY_CURRENT_SET,
    accessible: ACCESSIBLE.WHEN_UNLOCKED_THIS_DEVICE_ONLY,
  });
  expect(await api.loginWithBiometrics()).toMatchObject(credentials);
});
