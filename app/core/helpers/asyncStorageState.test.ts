import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, renderHook, waitFor } from '@testing-library/react-native';

import { useAsyncStorageNumberState } from './asyncStorageState';

beforeEach(() => AsyncStorage.clear());

test('reads the stored number, and the default where there is none', async () => {
  await AsyncStorage.setItem('seen', '7');
  const stored = renderHook(() => useAsyncStorageNumberState('seen', 2));
  const missing = renderHook(() => useAsyncStorageNumberState('other', 2));
  expect(stored.result.current[2]).toBe(true);
  await waitFor(() => expect(stored.result.current[2]).toBe(false));
  expect(stored.result.current[0]).toBe(7);
  expect(missing.result.current[0]).toBe(2);
});

test('what is set while the old value is being read wins', async () => {
  await AsyncStorage.setItem('seen', '7');
  const { result } = renderHook(() => useAsyncStorageNumberState('seen', 0));
  act(() => {
    result.current[1](3);
  });
  expect(result.current[0]).toBe(3);
  await waitFor(() => expect(result.current[2]).toBe(false));
  expect(result.current[0]).toBe(3);
  expect(await AsyncStorage.getItem('seen')).toBe('3');
});
