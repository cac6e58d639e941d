import { NavigationContext } from '@react-navigation/native';
import { use, useEffect } from 'react';

import { useEffectEvent } from '#/core/helpers/useEffectEvent';
import { onEscapeKey } from '#/platform/system/escapeKey';

/** Closes a sheet or a modal on Escape, unless another screen lies over it. */
export const useEscapeKey = (close: () => void, isEnabled = true) => {
  const navigation = use(NavigationContext);
  const handleKey = useEffectEvent(() => {
    if (navigation && !navigation.isFocused()) return false;
    close();
    return true;
  });
  useEffect(() => (isEnabled ? onEscapeKey(() => handleKey()) : undefined), [isEnabled]);
};
