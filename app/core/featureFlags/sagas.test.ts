import AsyncStorage from '@react-native-async-storage/async-storage';

import { getUniqueId } from '#/core/config/deviceFacts';
import { environment } from '#/core/config/environment';
import { FEATURE_FLAG_OVERRIDE_STORAGE_KEY } from '#/core/constants/storageKeys';
import { FETCH_TIMEOUT } from '#/core/requests/timeout';
import { flagClient } from '#/platform/services/flagClient';
import { startSagas } from '#/test/sagaStore';
import { SET_FLAG_OVERRIDE, SET_FLAGS } from './actions';
import { isFeatureFlagEnabled } from './readFlags';
import { loadAnonymousFeatureFlags, loadUserFeatureFlags } from './sagas';

const client = {
  configure: jest.spyOn(flagClient, 'configure'),
  identify: jest.spyOn(flagClient, 'identify'),
  allFlags: jest.spyOn(flagClient, 'allFlags'),
};

beforeEach(async () => {
  await AsyncStorage.clear();
  environment.featureFlagOverrides = {};
  client.allFlags.mockResolvedValue({ 'lumora-card': { enabled: true } });
});

const load = async (region?: 'EUROPE') => {
  const store = startSagas(() =>
    loadUserFeatureFlags({ user: { id: 'c1', email: 'a@b.example', region } }),
  );
  await store.finished();
  return store;
};

test('the overrides of the build win over those that a developer stored', async () => {
  await AsyncStorage.setItem(FEATURE_FLAG_OVERRIDE_STORAGE_KEY, '{"lumora-card":true}');
  environment.featureFlagOverrides = { 'lumora-card': false };
  const store = await load();
  const values = store.actions
    .filter(({ type }) => type === SET_FLAG_OVERRIDE)
    .map(({ value }) => value);
  expect(values).toEqual([true, false]);
  expect(isFeatureFlagEnabled(store.getState(), 'lumora-card')).toBe(false);
});

test('unreadable overrides leave the fetched flags in force', async () => {
  await AsyncStorage.setItem(FEATURE_FLAG_OVERRIDE_STORAGE_KEY, '{');
  const store = await load();
  expect(isFeatureFlagEnabled(store.getState(), 'lumora-card')).toBe(true);
});

test('a client that fails to start is asked for its flags all the same', async () => {
  client.configure.mockRejectedValueOnce(new Error('offline'));
  client.identify.mockRejectedValueOnce(new Error('offline'));
  const store = await load();
  expect(client.identify).toHaveBeenCalledTimes(1);
  expect(isFeatureFlagEnabled(store.getState(), 'lumora-card')).toBe(true);
});

test('a client that never answers is asked for its flags before the caller gives up', async () => {
  jest.useFakeTimers();
  client.configure.mockReturnValueOnce(new Promise(() => {}));
  const loading = load();
  await jest.advanceTimersByTimeAsync(FETCH_TIMEOUT - 500);
  jest.useRealTimers();
  expect(client.allFlags).toHaveBeenCalled();
  expect(isFeatureFlagEnabled((await loading).getState(), 'lumora-card')).toBe(true);
});

test('a failed fetch reaches the caller and sets nothing', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  client.allFlags.mockRejectedValue(new Error('offline'));
  const store = startSagas(() => loadAnonymousFeatureFlags({}));
  await expect(store.finished()).rejects.toThrow('offline');
  expect(store.find(SET_FLAGS)).toBeUndefined();
});

test('tells the service who the consumer is, with what the region implies', async () => {
  await load('EUROPE');
  expect(client.configure.mock.lastCall?.[1]).toMatchObject({
    key: 'c1',
    anonymous: false,
    country: 'GB',
    custom: { region: 'EUROPE', countryCode: 'GB', currentLocale: 'en-GB', posCardEligible: false },
  });
});

test.each([
  ['their own id', { guestUserId: 'g1' }, 'g1'],
  ['the id of the device', {}, getUniqueId()],
])('a guest is known by %s', async (_name, user, key) => {
  await startSagas(() => loadAnonymousFeatureFlags(user)).finished();
  expect(client.configure.mock.lastCall?.[1]).toMatchObject({ key, anonymous: true });
});
