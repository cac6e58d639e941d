import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';

import { onHardwareBack } from '../../platform/backHandler';

/** Takes Android's back button for as long as the screen has the focus. */
export const useBackButton = (onPress?: () => void) =>
  useFocusEffect(
    useCallback(
      () =>
        onHardwareBack(() => {
          onPress?.();
          return true;
        }),
      [onPress],
    ),
  );
