import { useEffect } from 'react';
import { Keyboard } from 'react-native';

import { isAndroid } from '#/core/helpers/platform';
import { useEffectEvent } from '#/core/helpers/useEffectEvent';

/** Android's back button closes the keyboard and leaves the focus where it was. */
export const useKeyboardDidHide = (listener: () => void) => {
  const onHide = useEffectEvent(listener);
  useEffect(() => {
    if (!isAndroid) return undefined;
    const subscription = Keyboard.addListener('keyboardDidHide', () => onHide());
    return () => subscription.remove();
  }, []);
};
