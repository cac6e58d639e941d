import { runSaga } from 'redux-saga';

import { call } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import { forgetCalls, recordedCalls } from '#/platform/measuring/calls.web';
import { fakeBackEnd } from '#/test/fakeBackEnd';
import { answerEveryCall } from '#/test/hosts';
import { apiEndpoints } from './apiEndpoints';
import { setConnection, setConsumerId, setDeviceInfo, setLocation } from './context';
import {
  buildConfig,
  handleOutsideResponse,
  handleResponse,
  handleShieldResponse,
} from './httpFormat';
import { inTime } from './inTime';
import { mobileApiProxyClient } from './kestro/clients/mobileApiProxyClient';
import * as serverClock from './serverClock';
import { timeout } from './timeout';
import { sendRequest } from './transport';

describe('answers', () => {
  test.each([
    { status: 204, text: null, value: null },
    { status: 200, text: '{"a":1}', value: { a: 1 } },
    { status: 200, text: 'null', value: null },
    { status: 200, text: '', value: { error: 200, json: { errorCode: 200 }, text: '' } },
  ])('$status with "$text" is a success', async ({ status, text, value }) => {
    await expect(handleResponse(new Response(text, { status }))).resolves.toEqual(value);
  });

  test.each([
    { status: 400, text: '{"errorCode":"x"}', error: { error: 400, json: { errorCode: 'x' } } },
    {
      status: 500,
      text: '<html>',
      error: { error: 500, json: { errorCode: 500 }, text: '<html>' },
    },
  ])('$status with "$text" is a failure', async ({ status, text, error }) => {
    await expect(handleResponse(new Response(text, { status }))).rejects.toEqual(error);
  });

  test('the fraud service sees only answers to requests that carried its headers', async () => {
    forgetCalls();
    await handleShieldResponse({})(new Response('{}'));
    expect(recordedCalls('shield')).toEqual([]);
    await expect(
      handleShieldResponse({ a: 'b' })(new Response('{}', { status: 403 })),
    ).rejects.toEqual({ error: 403, json: {} });
    expect(recordedCalls('shield')).toMatchObject([{ details: [403] }]);
  });
});

test('each good answer of our own sets the clock, but none that a cache gives again', async () => {
  const serverTime = Date.parse('2026-03-01T10:00:00Z');
  const offsetAfter = async (date: string | undefined, status = 200) => {
    const response = new Response('{}', { status, headers: date ? { date } : {} });
    await handleResponse(response).catch(() => null);
    return serverClock.localOffsetTime;
  };

  expect(await offsetAfter(undefined)).toBeUndefined();
  expect(await offsetAfter(new Date().toUTCString(), 400)).toBeUndefined();
  expect(await offsetAfter('yesterday')).toBeUndefined();
  jest.useFakeTimers();
  for (const [minute, minutesSlow] of [
    [0, 30],
    [10, 0],
  ]) {
    const now = serverTime + minute * 60_000;
    const date = new Date(now).toUTCString();
    jest.setSystemTime(now - minutesSlow * 60_000);
    expect(await offsetAfter(date)).toBe(minutesSlow * 60_000);
    jest.advanceTimersByTime(300_000);
    expect(await offsetAfter(date)).toBe(minutesSlow * 60_000);
    const tomorrow = new Date(now + 86_400_000).toUTCString();
    await handleOutsideResponse(new Response('{}', { headers: { date: tomorrow } }));
    expect(serverClock.localOffsetTime).toBe(minutesSlow * 60_000);
  }
  jest.useRealTimers();
});

describe('request options', () => {
  test("a caller's header replaces the same one in any spelling", () => {
    const { method, headers } = buildConfig({
      accessToken: 'token',
      headers: { 'content-type': 'text/plain', 'LM-PLATFORM': 'own', 'X-Absent': undefined },
    });
    expect(method).toBe('GET');
    expect(headers).toMatchObject({ Authorization: 'Bearer token', 'LM-PLATFORM': 'own' });
    expect(new Headers(headers).get('content-type')).toBe('text/plain');
    expect(headers).not.toHaveProperty('X-Absent');
  });

  test('the device describes itself in texts, empty while it knows nothing', () => {
    expect(buildConfig().headers).toMatchObject({
      'LM-CONNECTION-IS-CONNECTED': '',
      'LM-DEVICE-BATTERY': '',
      'LM-LONGITUDE': '',
      'LM-ANDROID-IS-DEVICE-ROOTED': '',
      'Consumer-UUID': '',
    });

    setConnection({ isConnected: true, type: 'wifi', isConnectionExpensive: false });
    setDeviceInfo({ batteryLevel: 0, isBatteryCharging: false, isAndroidDeviceRooted: true });
    setLocation({ latitude: -33.8, longitude: 0 });
    setConsumerId('consumer');
    const { headers } = buildConfig();
    expect(headers).toMatchObject({
      'LM-CONNECTION-IS-CONNECTED': 'true',
      'LM-CONNECTION-IS-CONNECTION-EXPENSIVE': 'false',
      'LM-DEVICE-BATTERY': '0',
      'LM-DEVICE-BATTERY-IS-CHARGING': 'false',
      'LM-LATITUDE': '-33.8',
      'LM-LONGITUDE': '0',
      'LM-ANDROID-IS-DEVICE-ROOTED': 'true',
      'Consumer-UUID': 'consumer',
    });
    expect(headers!['LM-TIMESTAMP']).toMatch(/^\d{4}-\d\d-\d\dT\d\d:\d\d:\d\d[+-]\d\d:\d\d$/);
  });
});

test('a loss of connection reads the same on every platform', async () => {
  const { fetch } = answerEveryCall();
  fetch.mockRejectedValueOnce(new TypeError('Failed to fetch'));
  await expect(sendRequest('https://core.test', {})).rejects.toThrow('Network request failed');

  const broken = new Response('{}');
  jest.spyOn(broken, 'text').mockRejectedValue(new TypeError('Load failed'));
  await expect(handleResponse(broken)).rejects.toThrow('Network request failed');
});

test('a request without an answer ends after sixteen seconds', async () => {
  jest.useFakeTimers();
  const settled = jest.fn();
  timeout(new Promise(() => {})).catch(settled);
  await jest.advanceTimersByTimeAsync(15_999);
  expect(settled).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(1);
  expect(settled).toHaveBeenCalledWith({
    message: 'timeout',
    json: { errorCode: 'timeout_error' },
  });
  jest.useRealTimers();
});

test('an answer that a sleeping phone has got is still heard, and one that never comes is given up', async () => {
  jest.useFakeTimers();
  let answer = (_text: string) => {};
  const heard = timeout(new Promise<string>(resolve => (answer = resolve)));
  const givenUp = jest.fn();
  timeout(new Promise(() => {})).catch(givenUp);
  jest.setSystemTime(Date.now() + 60_000);
  await jest.advanceTimersByTimeAsync(16_000);
  answer('paid');
  await expect(heard).resolves.toBe('paid');
  expect(givenUp).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(2000);
  expect(givenUp).toHaveBeenCalled();
  jest.useRealTimers();
});

test('so is that of an outside service', async () => {
  jest.useFakeTimers();
  let answer = () => {};
  const ask = () => new Promise<void>(resolve => (answer = resolve));
  const flow = inTime(function* asking(): Saga {
    yield* call(ask);
  });
  const heard = runSaga({}, flow).toPromise();
  jest.setSystemTime(Date.now() + 60_000);
  await jest.advanceTimersByTimeAsync(16_000);
  answer();
  await expect(heard).resolves.toBeUndefined();
  jest.useRealTimers();
});

test.each<[string, () => Promise<unknown>]>([
  ['a payment', () => apiEndpoints.doFinalizeOrderCardPaymentRequest('token')(null, 'trace')],
  ['a call of a client', () => mobileApiProxyClient.getShipments()],
])('%s that has been given up is not sent later on', async (_name, send) => {
  jest.useFakeTimers();
  const { fetch } = fakeBackEnd({}, () => new Promise(() => {}));
  const givenUp = jest.fn();
  send().catch(givenUp);
  await jest.advanceTimersByTimeAsync(15_999);
  const { signal } = fetch.mock.lastCall![1]!;
  expect(signal!.aborted).toBe(false);
  await jest.advanceTimersByTimeAsync(1);
  expect(givenUp).toHaveBeenCalledWith(expect.objectContaining({ message: 'timeout' }));
  expect(signal!.aborted).toBe(true);
  jest.useRealTimers();
});
