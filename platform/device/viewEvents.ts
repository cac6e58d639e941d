import { NativeEventEmitter, NativeModules } from 'react-native';

/** The app's view shows again, as when a native screen over it has closed. */
export const onViewDidAppear = (listener: () => void) => {
  const module = NativeModules.ReactViewEvent;
  if (!module) return () => {};
  const subscription = new NativeEventEmitter(module).addListener('viewDidAppear', listener);
  return () => subscription.remove();
};
