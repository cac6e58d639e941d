import { useSyncExternalStore } from 'react';
import { AppState } from 'react-native';

import { getIsLocationEnabled } from '#/platform/device/deviceInfo';

const onForeground = (listener: () => void) => {
  const subscription = AppState.addEventListener('change', state => {
    if (state === 'active') listener();
  });
  return () => subscription.remove();
};

/** Whether the phone's location services are on. They change while the app is in the background. */
export const useIsLocationEnabled = () => useSyncExternalStore(onForeground, getIsLocationEnabled);
