import { isIOS } from '#/core/helpers/platform';
import { nativeModule, onNativeEvent } from '../nativeModule';
import { requestPermissions } from '../system/permissions';
import type { PushMessage } from './pushMessaging.types';

export type { PushData, PushMessage } from './pushMessaging.types';

const POST_NOTIFICATIONS = 'android.permission.POST_NOTIFICATIONS';

interface NativePush {
  /** On iOS. */
  requestPermission(): Promise<number>;
  getToken(): Promise<string>;
  getInitialNotification(): Promise<PushMessage | null>;
}

const native = () => nativeModule<NativePush>('PushMessagingHelper');

export const getPushToken = async (): Promise<string> => {
  const service = native();
  if (!service) throw new Error('This build has no push messages');
  return service.getToken();
};

/** Asks the user. A status above 0 counts as granted. */
export const requestPushPermission = async (): Promise<number> => {
  if (isIOS) return (await native()?.requestPermission()) ?? 0;
  const answers = await requestPermissions([POST_NOTIFICATIONS]);
  return Number(answers[POST_NOTIFICATIONS] === 'granted');
};

export const onPushTokenRefresh = (listener: (token: string) => void) =>
  onNativeEvent('PushMessagingHelper', 'tokenRefresh', listener);

/** Messages that arrive while the app is in the foreground. */
export const onPushMessage = (listener: (message: PushMessage) => void) =>
  onNativeEvent('PushMessagingHelper', 'message', listener);

/** Notices that are tapped while the app runs in the background. */
export const onPushOpened = (listener: (message: PushMessage) => void) =>
  onNativeEvent('PushMessagingHelper', 'notificationOpened', listener);

/** The message whose notice launched the app. */
export const getLaunchPush = async (): Promise<PushMessage | null> =>
  (await native()?.getInitialNotification()) ?? null;
