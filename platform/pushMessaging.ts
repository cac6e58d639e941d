import { AppRegistry, NativeEventEmitter, NativeModules } from 'react-native';

import { nativeModule } from './nativeModule';
import type { PushMessage } from './pushMessage';

export type { PushMessage } from './pushMessage';

type Stop = () => void;

interface NativePush {
  getToken(): Promise<string>;
  getInitialNotification(): Promise<PushMessage | null>;
}

const MODULE = 'PushMessagingHelper';

const native = () => nativeModule<NativePush>(MODULE);

const listen = <Event>(name: string, listener: (event: Event) => void): Stop => {
  if (!native()) return () => {};
  const subscription = new NativeEventEmitter(NativeModules[MODULE]).addListener(name, listener);
  return () => subscription.remove();
};

export const getPushToken = async (): Promise<string> => {
  const service = native();
  if (!service) throw new Error('This build has no push messages');
  return service.getToken();
};

export const onPushTokenRefresh = (listener: (token: string) => void) =>
  listen('tokenRefresh', listener);

/** Messages that arrive while the app is in the foreground. */
export const onPushMessage = (listener: (message: PushMessage) => void) =>
  listen('message', listener);

/** Notices that are tapped while the app runs in the background. */
export const onPushOpened = (listener: (message: PushMessage) => void) =>
  listen('notificationOpened', listener);

/** The message whose notice launched the app. */
export const getLaunchPush = async (): Promise<PushMessage | null> =>
  (await native()?.getInitialNotification()) ?? null;

// The system refuses messages for the background without a task of this name. Their notices need no work.
AppRegistry.registerHeadlessTask('PushMessageInBackground', () => async () => {});
