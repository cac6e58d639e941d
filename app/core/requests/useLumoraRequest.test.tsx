import { act, renderHook } from '@testing-library/react-native';

import { failTokenListeners, setAuthToken, setRegion } from './context';
import useLumoraRequest from './useLumoraRequest';
import { onTokenNeeded } from './validAccessToken';

const renewToken = jest.fn();
const tokenFor = (seconds: number, accessToken = 'held') => ({
  accessToken,
  expiresInSeconds: seconds,
  expiryDate: new Date(Date.now() + seconds * 1000),
});

/** An endpoint that answers with the token and the arguments that it got. */
const echo = (accessToken: string, region: string | null) => async (id?: number) => ({
  accessToken,
  region,
  id,
});

beforeEach(() => {
  onTokenNeeded(renewToken);
  setRegion('EUROPE');
  setAuthToken(tokenFor(3600));
});

const settle = () => act(async () => {});

test('runs at once, and again only when an argument changes', async () => {
  const endpoint = jest.fn(echo);
  const { result, rerender } = renderHook(
    ({ id }: { id: number }) => useLumoraRequest(endpoint, [id]),
    { initialProps: { id: 1 } },
  );
  expect(result.current.loading).toBe(true);
  await settle();
  expect(result.current).toMatchObject({
    loading: false,
    data: { accessToken: 'held', region: 'EUROPE', id: 1 },
  });

  rerender({ id: 1 });
  await settle();
  expect(endpoint).toHaveBeenCalledTimes(1);
  rerender({ id: 2 });
  await settle();
  expect(result.current.data).toMatchObject({ id: 2 });
});

test.each([{ defer: true }, {}])('with the options %j it waits for its trigger', async options => {
  const { result } = renderHook(() => useLumoraRequest(echo, [1], options));
  await settle();
  expect(result.current).toMatchObject({ loading: false, data: undefined });

  await act(async () => result.current.trigger([5]));
  expect(result.current.data).toMatchObject({ id: 5 });
  await act(async () => result.current.trigger());
  expect(result.current.data).toMatchObject({ id: 1 });
});

test('a failure ends up in the error', async () => {
  const endpoint = () => () => Promise.reject({ error: 500 });
  const { result } = renderHook(() => useLumoraRequest(endpoint, []));
  await settle();
  expect(result.current).toMatchObject({ loading: false, error: { error: 500 } });
});

describe('with a token about to expire', () => {
  beforeEach(() => setAuthToken(tokenFor(29.9)));

  test('it waits for the new one', async () => {
    const { result } = renderHook(() => useLumoraRequest(echo, [1]));
    await settle();
    expect(renewToken).toHaveBeenCalled();
    expect(result.current.loading).toBe(true);
    await act(async () => setAuthToken(tokenFor(3600, 'new')));
    expect(result.current.data).toMatchObject({ accessToken: 'new' });
  });

  test('it fails when none will come', async () => {
    const { result } = renderHook(() => useLumoraRequest(echo, [1]));
    await settle();
    await act(async () => failTokenListeners('refused'));
    expect(result.current).toMatchObject({ loading: false, error: 'refused' });
  });
});
