import { Keyboard, type ScrollViewProps } from 'react-native';

// Not `keyboardDismissMode`: the browser takes every scroll for a drag, also a list's own jump.
const PROPS = { onScrollBeginDrag: () => Keyboard.dismiss() } satisfies ScrollViewProps;

export const dismissKeyboardOnDrag = () => PROPS;
