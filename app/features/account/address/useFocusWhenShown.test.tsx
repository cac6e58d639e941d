import { NavigationContext } from '@react-navigation/native';
import { renderHook } from '@testing-library/react-native';
import type { ContextType } from 'react';
import type { TextInput } from 'react-native';

import { useFocusWhenShown } from './useFocusWhenShown';

test.each([
  ['on show', true, 1],
  ['already sliding out', false, 0],
])('the first field of a screen that is %s', (_, isFocused, times) => {
  jest.useFakeTimers();
  const navigation = { isFocused: () => isFocused } as ContextType<typeof NavigationContext>;
  const { result } = renderHook(() => useFocusWhenShown(), {
    wrapper: props => <NavigationContext value={navigation} {...props} />,
  });
  const focus = jest.fn();
  result.current.current = { focus } as unknown as TextInput;
  jest.runAllTimers();
  expect(focus).toHaveBeenCalledTimes(times);
});
