import { NativeEventEmitter, NativeModules } from 'react-native';

/** Calls back after each screenshot; gives back the remover. */
export const onScreenshot = (listener: () => void) => {
  if (!NativeModules.ScreenshotHelper) return () => {};
  const events = new NativeEventEmitter(NativeModules.ScreenshotHelper);
  const subscription = events.addListener('screenshot', listener);
  return () => subscription.remove();
};
