import { NavigationContext } from '@react-navigation/native';
import { renderHook } from '@testing-library/react-native';
import type { ContextType } from 'react';
import type { TextInput } from 'react-native';

import { useFocusWhenShown } from './useFocusWhenShown';

test.each([
  ['on show', { isFocused: true, isTyping: false }, 1],
  ['already sliding out', { isFocused: false, isTyping: false }, 0],
  ['in use further down', { isFocused: true, isTyping: true }, 0],
])('the first field of a screen that is %s', (_, { isFocused, isTyping }, times) => {
  jest.useFakeTimers();
  const navigation = { isFocused: () => isFocused } as ContextType<typeof NavigationContext>;
  const { result } = renderHook(() => useFocusWhenShown(), {
    wrapper: props => <NavigationContext value={navigation} {...props} />,
  });
  const [field, leaveFocus] = result.current;
  const focus = jest.fn();
  field.current = { focus } as unknown as TextInput;
  if (isTyping) leaveFocus();
  jest.runAllTimers();
  expect(focus).toHaveBeenCalledTimes(times);
});
