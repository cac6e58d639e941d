import { randomUUID } from 'expo-crypto';

import type { PushMessage } from './pushMessage';
import { onWorldEvent } from './world.web';

export type { PushMessage } from './pushMessage';

type Stop = () => void;

let token: string | undefined;

export const getPushToken = async (): Promise<string> => {
  token ??= randomUUID();
  return token;
};

/** A browser's token lasts as long as its page. */
export const onPushTokenRefresh =
  (_listener: (token: string) => void): Stop =>
  () => {};

export const onPushMessage = (listener: (message: PushMessage) => void): Stop =>
  onWorldEvent('push', listener);

export const onPushOpened = (listener: (message: PushMessage) => void): Stop =>
  onWorldEvent('openedPush', listener);

export const getLaunchPush = async (): Promise<PushMessage | null> => null;
