import { useCallback, useEffect, useState } from 'react';
import { Animated, Keyboard } from 'react-native';

import { isIOS } from '#/core/helpers/platform';

/** A height that follows the keyboard's, and the way to set it. On Android the whole app makes room. */
export const useKeyboardInset = () => {
  const [inset] = useState(() => new Animated.Value(0));
  const moveTo = useCallback(
    (toValue: number) =>
      Animated.timing(inset, { toValue, duration: 350, useNativeDriver: false }).start(),
    [inset],
  );
  useEffect(() => {
    if (!isIOS) return undefined;
    const subscriptions = [
      Keyboard.addListener('keyboardWillShow', event => moveTo(event.endCoordinates.height)),
      Keyboard.addListener('keyboardWillHide', () => moveTo(0)),
    ];
    return () => subscriptions.forEach(subscription => subscription.remove());
  }, [moveTo]);
  return [inset, moveTo] as const;
};
