import { createContext, use } from 'react';
import { KeyboardAvoidingView, type KeyboardAvoidingViewProps } from 'react-native';

import { isIOS } from '#/core/helpers/platform';

/** How far a toast that stays moves the screens down. */
export const ToastRoom = createContext(0);

/**
 * Makes room for the keyboard on iOS; on Android the whole app does. React Native's own counts as if its parent began
 * at the phone's top.
 */
export const LMKeyboardAvoidingView = ({
  keyboardVerticalOffset = 0,
  ...rest
}: Omit<KeyboardAvoidingViewProps, 'behavior'>) => (
  <KeyboardAvoidingView
    {...rest}
    behavior={isIOS ? 'padding' : undefined}
    keyboardVerticalOffset={keyboardVerticalOffset + use(ToastRoom)}
  />
);
