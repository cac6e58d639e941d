import { BackHandler } from 'react-native';

/** The listener says whether it handled the press. The last one added is asked first. */
export const onHardwareBack = (listener: () => boolean) => {
  const subscription = BackHandler.addEventListener('hardwareBackPress', listener);
  return () => subscription.remove();
};

export const leaveApp = () => BackHandler.exitApp();
