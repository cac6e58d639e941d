import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';

import { isIOS } from '#/core/helpers/platform';
import { sizes } from '#/core/styles/tachyons';

/** Keeps a list above the keyboard; the list's own margin makes up the rest. On Android the whole app makes room. */
export const useKeyboardPadding = () => {
  const [padding, setPadding] = useState(0);
  useEffect(() => {
    if (!isIOS) return undefined;
    const subscriptions = [
      Keyboard.addListener('keyboardDidShow', ({ endCoordinates }) =>
        setPadding(endCoordinates.height - sizes.ma3),
      ),
      Keyboard.addListener('keyboardDidHide', () => setPadding(0)),
    ];
    return () => subscriptions.forEach(subscription => subscription.remove());
  }, []);
  return padding;
};
