/*
 * Checks how the device's public key reaches the server, with fake timers, a mocked key generator
 * and a fake back-end. Each call of sync stands for one login: it starts new sagas and returns the
 * key requests that were made. AsyncStorage is kept between two calls in one test, which shows
 * what the mark changes at the next login.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';

import requestRoot from '#/core/requests/sagas';
import { take } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import { FETCH_CONSUMER_SUCCESS } from '#/features/account/consumer/actions';
import {
  NEW_ACCESS_TOKEN_RECEIVED,
  newAccessTokenReceived,
} from '#/features/comingIn/auth/actions';
import { generateKey } from '#/platform/security/encryption';
import { type Answer, fakeBackEnd, refuse } from '#/test/fakeBackEnd';
import { startSagas } from '#/test/sagaStore';
import { keyForSyncedMobilePublicKey } from '../pinKeyNames';
import { RETRY_DELAY, doGenerateKeysAndSyncWithServer } from './syncPinKey';

jest.mock('#/platform/security/encryption');
// Not iOS, so getPublicKey takes the branch that strips the private members.
jest.mock('#/core/helpers/platform', () => ({ isIOS: false, isAndroid: true, isWeb: false }));

const MARK = keyForSyncedMobilePublicKey('7');

const sync = async (answer: Answer = {}) => {
  const server = fakeBackEnd({ 'pos-card/public-key': answer });
  const store = startSagas(requestRoot, function* syncOnceSignedIn(): Saga {
    yield* take(NEW_ACCESS_TOKEN_RECEIVED);
    yield* doGenerateKeysAndSyncWithServer();
  });
  // The consumer must be in the state before the token arrives, as the sync returns at once
  // without an id.
  store.dispatch({ type: FETCH_CONSUMER_SUCCESS, data: { id: '7' } });
  store.dispatch(newAccessTokenReceived({ accessToken: 'token', expiresInSeconds: 3600 }));
  // Three attempts with a delay after each take 30 seconds; 40 leave room to see a fourth if there
  // were one.
  await jest.advanceTimersByTimeAsync(RETRY_DELAY * 4);
  return server.callsOf('pos-card/public-key');
};

beforeEach(async () => {
  jest.useFakeTimers();
  await AsyncStorage.clear();
  jest.mocked(generateKey).mockResolvedValue('{"kty":"EC","x":"public","d":"private"}');
});

afterEach(() => {
  jest.useRealTimers();
});

test('sends the public half of the key once', async () => {
  const [call, ...others] = await sync();
  expect(others).toEqual([]);
  const sent = atob((call.body as { base64EncodedPublicKey: string }).base64EncodedPublicKey);
  expect(JSON.parse(sent)).toEqual({ kty: 'EC', x: 'public' });
  expect(await AsyncStorage.getItem(MARK)).toBe('true');
  expect(await sync()).toHaveLength(0);
});

test('gives up after three refusals, until the next login', async () => {
  expect(await sync(refuse(500, 'internal_error'))).toHaveLength(3);
  expect(await AsyncStorage.getItem(MARK)).toBeNull();
  // No mark was left by the failed run, so the next login tries again.
  expect(await sync()).toHaveLength(1);
});

test('sends nothing when the device made no key', async () => {
  jest.mocked(generateKey).mockRejectedValue(new Error('no secure store'));
  expect(await sync()).toHaveLength(0);
  expect(await AsyncStorage.getItem(MARK)).toBeNull();
});
