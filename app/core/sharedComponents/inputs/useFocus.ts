import { useState } from 'react';
import type { TextInputProps } from 'react-native';

type Listeners = Pick<TextInputProps, 'onFocus' | 'onBlur'>;

/**
 * For the style of a field while it has the focus. Android offers passwords, cards and the codes of messages only to a
 * field that was laid out since its screen was attached, and none is until one of its measures changes. This change is
 * too small to be seen.
 */
export const laidOutAnew = { paddingRight: 0.01 };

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
