import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';

import { useEffectEvent } from '#/core/helpers/useEffectEvent';
import { onHardwareBack } from '#/platform/system/backHandler';

/** Takes Android's back button for as long as the screen has the focus. */
export const useBackButton = (onPress?: () => void) => {
  const isFocused = useIsFocused();
  const press = useEffectEvent(() => {
    onPress?.();
    return true;
  });
  useEffect(() => (isFocused ? onHardwareBack(() => press()) : undefined), [isFocused]);
};
