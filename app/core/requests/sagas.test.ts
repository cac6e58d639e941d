import { action, type AppAction } from '#/core/state/actions';
import { createRoutine } from '#/core/state/createRoutine';
import { call, put, take } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import { SET_REGION_DATA } from '#/features/account/consumer/actions';
import {
  DEVICE_LOGIN_REQUEST,
  DEVICE_LOGIN_SUCCESS,
  SIGN_OUT_FAILURE,
  deviceLoginFailure,
  deviceLoginSuccess,
  newAccessTokenReceived,
} from '#/features/comingIn/auth/actions';
import { forgetCalls, recordedCalls } from '#/platform/measuring/calls.web';
import { startSagas } from '#/test/sagaStore';
import {
  EXTERNAL_REQUEST,
  LUMORA_REQUEST,
  LUMORA_ROUTINE_REQUEST,
  MOBILE_API_PROXY_REQUEST,
  SHOP_DIRECTORY_AUTHORIZED_REQUEST,
  SHOP_DIRECTORY_REQUEST,
} from './actionTypes';
import { getCurrentAccessToken, pushTokenRefershListner } from './context';
import requestRoot from './sagas';

const token = (accessToken: string, expiresInSeconds: number) => ({
  accessToken,
  expiresInSeconds,
});

/** The request flows on the real slices. `onDeviceLogin` stands for the answer to a device login. */
const startStore = (onDeviceLogin: () => AppAction = () => deviceLoginFailure('none')) => {
  const store = startSagas(requestRoot, function* answerDeviceLogins(): Saga {
    while (true) {
      yield* take(DEVICE_LOGIN_REQUEST);
      yield* call(() => Promise.resolve());
      yield* put(onDeviceLogin());
    }
  });
  store.dispatch({ type: SET_REGION_DATA, region: 'EUROPE', countryCode: 'GB' });
  const settle = () => new Promise(resolve => setTimeout(resolve, 0));
  const outcomes = () => store.actions.filter(({ type }) => type.startsWith('x/'));
  return { store, outcomes, settle };
};

const request = { successType: 'x/SUCCESS', failureType: 'x/FAILURE' };

const failureEvents = () =>
  recordedCalls('appAnalytics').map(({ details: [name, properties] }) => [name, properties]);

beforeEach(forgetCalls);

test.each([
  { type: LUMORA_REQUEST, outer: ['held', 'EUROPE'] },
  { type: SHOP_DIRECTORY_REQUEST, outer: ['GB'] },
  { type: SHOP_DIRECTORY_AUTHORIZED_REQUEST, outer: ['GB', 'held'] },
  { type: MOBILE_API_PROXY_REQUEST, outer: ['GB', 'held', 'EUROPE'] },
])('$type hands its endpoint $outer first', async ({ type, outer }) => {
  const { store, outcomes, settle } = startStore();
  store.dispatch(newAccessTokenReceived(token('held', 3600)));
  const call = jest.fn(async () => 'answer');
  const apiFunction = jest.fn(() => call);

  store.dispatch({
    ...request,
    type,
    apiFunction,
    apiArgumentsArray: [1, 2],
    successArgs: { page: 3 },
  });
  await settle();

  expect(apiFunction).toHaveBeenCalledWith(...outer);
  expect(call).toHaveBeenCalledWith(1, 2);
  expect(outcomes()).toEqual([{ type: 'x/SUCCESS', data: 'answer', page: 3 }]);
});

test('an outside request calls its function at once, without a token', async () => {
  const { store, outcomes, settle } = startStore();
  const apiFunction = jest.fn(async () => null);
  store.dispatch({ ...request, type: EXTERNAL_REQUEST, apiFunction });
  await settle();
  expect(apiFunction).toHaveBeenCalledWith();
  expect(outcomes()).toEqual([{ type: 'x/SUCCESS', data: null }]);
  expect(store.find(DEVICE_LOGIN_REQUEST)).toBeUndefined();
});

describe('access token', () => {
  test.each([
    { seconds: 31, used: 'old' },
    { seconds: 29, used: 'new' },
    { seconds: -5, used: 'new' },
  ])('with $seconds seconds left, the $used one is used', async ({ seconds, used }) => {
    const { store, settle } = startStore(() => deviceLoginSuccess(token('new', 3600)));
    store.dispatch(newAccessTokenReceived(token('old', seconds)));
    const apiFunction = jest.fn(() => async () => null);
    store.dispatch({ ...request, type: LUMORA_REQUEST, apiFunction });
    await settle();
    expect(apiFunction).toHaveBeenCalledWith(used, 'EUROPE');
    expect(getCurrentAccessToken()).toBe(used);
  });

  test('requests that start together share the answer to one login', async () => {
    const { store, outcomes, settle } = startStore(() => deviceLoginSuccess(token('new', 3600)));
    const apiFunction = (accessToken: string) => async () => accessToken;
    store.dispatch({ ...request, type: LUMORA_REQUEST, apiFunction });
    store.dispatch({ ...request, type: LUMORA_REQUEST, apiFunction });
    await settle();
    expect(outcomes().map(({ data }) => data)).toEqual(['new', 'new']);
    expect(store.actions.filter(({ type }) => type === DEVICE_LOGIN_SUCCESS)).toHaveLength(1);
  });

  test.each([deviceLoginFailure('refused'), action(SIGN_OUT_FAILURE, { error: 'offline' })])(
    'after $type in place of a new one, nothing is sent and one failure is put',
    async ending => {
      const { store, outcomes, settle } = startStore(() => ending);
      store.dispatch(newAccessTokenReceived(token('old', 5)));
      const apiFunction = jest.fn();
      store.dispatch({
        ...request,
        type: LUMORA_REQUEST,
        apiFunction,
        failureArgs: { previous: true },
      });
      await settle();
      expect(apiFunction).not.toHaveBeenCalled();
      expect(outcomes()).toEqual([{ type: 'x/FAILURE', error: expect.any(Error), previous: true }]);
    },
  );

  test('leaves the request context on sign-out, also when the server did not answer', async () => {
    const { store } = startStore();
    store.dispatch(newAccessTokenReceived(token('held', 3600)));
    expect(getCurrentAccessToken()).toBe('held');
    store.dispatch({ type: SIGN_OUT_FAILURE });
    expect(getCurrentAccessToken()).toBe('');
  });

  test('who waits for a new one hears that none will come', () => {
    const { store } = startStore();
    const onFailure = jest.fn();
    pushTokenRefershListner(jest.fn(), onFailure);
    store.dispatch(deviceLoginFailure('refused'));
    expect(onFailure).toHaveBeenCalledWith('refused');
  });
});

describe('failures', () => {
  const backEndError = { error: 412, json: { errorCode: 'no', message: 'Not now' } };

  test.each([
    {
      error: backEndError,
      event: [
        'request_failure',
        { action: 'x/FAILURE', code: 'no', message: 'Not now', statusCode: 412 },
      ],
    },
    {
      error: { message: 'timeout', json: { errorCode: 'timeout_error' } },
      event: [
        'request_failure',
        { action: 'x/FAILURE', code: 'timeout_error', message: 'timeout' },
      ],
    },
    {
      error: new TypeError('Network request failed'),
      event: ['network_failure', { action: 'x/FAILURE', message: 'Network request failed' }],
    },
  ])('$event.0 is reported, then the failure is put', async ({ error, event }) => {
    const { store, outcomes, settle } = startStore();
    const apiFunction = () => Promise.reject(error);
    store.dispatch({ ...request, type: EXTERNAL_REQUEST, apiFunction, failureArgs: { id: 7 } });
    await settle();
    expect(failureEvents()).toEqual([event]);
    expect(outcomes()).toEqual([{ type: 'x/FAILURE', error, id: 7 }]);
  });

  test.each([
    { error: backEndError, payload: { ...backEndError, id: 7 } },
    { error: new TypeError('Network request failed'), payload: { id: 7 } },
  ])('a routine gets the fields of the error: $payload', async ({ error, payload }) => {
    const { store, outcomes, settle } = startStore();
    store.dispatch(newAccessTokenReceived(token('held', 3600)));
    const apiFunction = () => () => Promise.reject(error);
    const routine = createRoutine('x');
    const failureArgs = { id: 7 };
    store.dispatch({ type: LUMORA_ROUTINE_REQUEST, routine, apiFunction, failureArgs });
    await settle();
    expect(outcomes()).toEqual([{ type: 'x/FAILURE', payload }]);
  });
});

test('a routine gets the answer as its data', async () => {
  const { store, outcomes, settle } = startStore();
  store.dispatch(newAccessTokenReceived(token('held', 3600)));
  const apiFunction = () => async () => 'answer';
  const routine = createRoutine('x');
  store.dispatch({
    type: LUMORA_ROUTINE_REQUEST,
    routine,
    apiFunction,
    successArgs: { id: 7 },
  });
  await settle();
  expect(outcomes()).toEqual([{ type: 'x/SUCCESS', payload: { data: 'answer', id: 7 } }]);
});
