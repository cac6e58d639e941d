import { useState } from 'react';
import type { TextInputProps } from 'react-native';

type Listeners = Pick<TextInputProps, 'onFocus' | 'onBlur'>;

/** Whether a field has the focus. The caller's listeners run once that is noted. */
export const useFocus = ({ onFocus, onBlur }: Listeners) => {
  const [focused, setFocused] = useState(false);
  const listeners: Listeners = {
    onFocus: event => {
      setFocused(true);
      onFocus?.(event);
    },
    onBlur: event => {
      setFocused(false);
      onBlur?.(event);
    },
  };
  return { focused, listeners };
};
