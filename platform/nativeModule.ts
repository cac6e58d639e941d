import { NativeEventEmitter, NativeModules } from 'react-native';

/** A native module of the shell, or undefined where the shell has none by that name. */
export const nativeModule = <Module>(name: string): Module | undefined => NativeModules[name];

/**
 * Listens to a module's events, where the shell has that module. Gives back how to stop listening. All modules and the
 * system itself share one space of names, so that a name begins with its module's.
 */
export const onNativeEvent = <Event>(
  module: string,
  event: string,
  listener: (event: Event) => void,
): (() => void) => {
  const native = NativeModules[module];
  if (!native) return () => {};
  const subscription = new NativeEventEmitter(native).addListener(`${module}.${event}`, listener);
  return () => subscription.remove();
};
