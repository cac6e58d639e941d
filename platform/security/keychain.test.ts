import * as Keychain from 'react-native-keychain';

import {
  getInternetCredentials,
  resetInternetCredentials,
  setInternetCredentials,
} from './keychain';

jest.mock('./keychain', () => jest.requireActual('./keychain.ts'));

const mockStored = new Map<string, { username: string; password: string }>();

jest.mock('react-native-keychain', () => ({
  ...jest.requireActual('react-native-keychain/src/enums'),
  setInternetCredentials: jest.fn(async (server: string, username: string, password: string) =>
    Boolean(mockStored.set(server, { username, password })),
  ),
  getInternetCredentials: jest.fn(async (server: string) => mockStored.get(server) ?? false),
  resetInternetCredentials: async ({ server }: { server: string }) => mockStored.delete(server),
}));

const read = jest.mocked(Keychain.getInternetCredentials);
const passwordOf = async (server: string) => {
  const entry = await getInternetCredentials(server);
  return entry && entry.password;
};

test('an entry is decrypted once, until it changes', async () => {
  await setInternetCredentials('log-in', 'consumer', 'first');
  expect(await Promise.all([passwordOf('log-in'), passwordOf('log-in')])).toEqual([
    'first',
    'first',
  ]);
  expect(await passwordOf('log-in')).toBe('first');
  expect(read).toHaveBeenCalledTimes(1);

  await setInternetCredentials('log-in', 'consumer', 'second');
  expect(await passwordOf('log-in')).toBe('second');
  await resetInternetCredentials('log-in');
  expect(await passwordOf('log-in')).toBe(false);
});

test('a backup takes no entry to another phone', async () => {
  await setInternetCredentials('log-in', 'consumer', 'secret');
  const [, , , options] = jest.mocked(Keychain.setInternetCredentials).mock.lastCall!;
  expect(options?.accessible).toMatch(/ThisDeviceOnly$/);
});

test('what was read while the entry changed is asked for again', async () => {
  await setInternetCredentials('log-in', 'consumer', 'old');
  const writing = setInternetCredentials('log-in', 'consumer', 'new');
  read.mockResolvedValueOnce({ username: 'consumer', password: 'old' } as never);
  await Promise.all([writing, getInternetCredentials('log-in')]);
  expect(await passwordOf('log-in')).toBe('new');
});

test('what a locked phone answers is forgotten', async () => {
  await setInternetCredentials('log-in', 'consumer', 'secret');
  read.mockRejectedValueOnce(new Error('locked')).mockResolvedValueOnce(false);
  await expect(getInternetCredentials('log-in')).rejects.toThrow('locked');
  expect(await passwordOf('log-in')).toBe(false);
  expect(await passwordOf('log-in')).toBe('secret');
});
