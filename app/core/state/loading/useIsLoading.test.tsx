import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import { startSagas } from '#/test/sagaStore';
import { useIsLoading } from './useIsLoading';

const REQUEST = 'LIST_CARDS_REQUEST';

const start = (initial?: boolean) => {
  const store = startSagas();
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={store}>{children}</Provider>
  );
  const { result } = renderHook(() => useIsLoading([REQUEST], initial), { wrapper });
  const dispatch = (type: string) =>
    act(() => {
      store.dispatch({ type });
    });
  return { result, dispatch };
};

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const wait = (time: number) => act(() => jest.advanceTimersByTime(time));

test('a screen counts as loading from its first frame until its request ends', () => {
  const { result, dispatch } = start();
  expect(result.current).toBe(true);
  wait(30);
  dispatch(REQUEST);
  wait(500);
  expect(result.current).toBe(true);
  dispatch('LIST_CARDS_SUCCESS');
  expect(result.current).toBe(false);
});

test('a screen that starts no request stops loading soon', () => {
  const { result } = start();
  wait(99);
  expect(result.current).toBe(true);
  wait(1);
  expect(result.current).toBe(false);
});

test('only running requests count when asked so', () => {
  const { result, dispatch } = start(true);
  expect(result.current).toBe(false);
  dispatch(REQUEST);
  expect(result.current).toBe(true);
});
