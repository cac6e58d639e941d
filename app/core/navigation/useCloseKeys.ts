import { NavigationContext } from '@react-navigation/native';
import { use, useEffect } from 'react';

import { useEffectEvent } from '#/core/helpers/useEffectEvent';
import { onHardwareBack } from '#/platform/system/backHandler';
import { onEscapeKey } from '#/platform/system/escapeKey';

/** Closes a sheet or a modal by Android's back button and by Escape, unless another screen lies over it. */
export const useCloseKeys = (close: () => void, isEnabled = true) => {
  const navigation = use(NavigationContext);
  const press = useEffectEvent(() => {
    if (navigation && !navigation.isFocused()) return false;
    close();
    return true;
  });
  useEffect(() => {
    if (!isEnabled) return undefined;
    let stops: (() => void)[] = [];
    // The last listener is asked first, and the screen around a sheet adds its own after the sheet's.
    const timer = setTimeout(() => {
      stops = [onHardwareBack(() => press()), onEscapeKey(() => press())];
    });
    return () => {
      clearTimeout(timer);
      stops.forEach(stop => stop());
    };
  }, [isEnabled]);
};
