import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';

import { useEffectEvent } from '#/core/helpers/useEffectEvent';
import { onHardwareBack } from '#/platform/system/backHandler';

/** Takes Android's back button while the screen has the focus. A sheet that is open on it comes first. */
export const useBackButton = (onPress?: () => void, isEnabled = true) => {
  const navigation = useNavigation();
  const press = useEffectEvent(() => {
    if (!navigation.isFocused()) return false;
    onPress?.();
    return true;
  });
  useEffect(() => (isEnabled ? onHardwareBack(() => press()) : undefined), [isEnabled]);
};
