import { settings } from '#/core/config/settings';
import { emitWorldEvent, onWorldEvent } from '../device/world.web';
import { randomUUID } from '../security/randomUUID';
import type { PushData, PushMessage } from './pushMessaging.types';

export type { PushData, PushMessage } from './pushMessaging.types';

type Stop = () => void;

let token: string | undefined;

/** The local back-end plays the push service. */
const connect = (pushToken: string) => {
  if (typeof EventSource === 'undefined') return;
  const host = settings.serverHostsByRegion[settings.defaultRegion];
  new EventSource(new URL(`/push-service/${pushToken}`, host)).onmessage = ({ data }) =>
    emitWorldEvent('push', { data: JSON.parse(data) });
};

export const getPushToken = async (): Promise<string> => {
  if (!token) {
    token = randomUUID();
    connect(token);
  }
  return token;
};

export const requestPushPermission = async (): Promise<number> => 1;

/** A browser's token lasts as long as its page. */
export const onPushTokenRefresh =
  (_listener: (token: string) => void): Stop =>
  () => {};

/** The controls beside the phone send any texts, as the push service would. */
const toListener =
  (listener: (message: PushMessage) => void) =>
  ({ data }: { data: object }) =>
    listener({ data: data as PushData });

export const onPushMessage = (listener: (message: PushMessage) => void): Stop =>
  onWorldEvent('push', toListener(listener));

export const onPushOpened = (listener: (message: PushMessage) => void): Stop =>
  onWorldEvent('openedPush', toListener(listener));

export const getLaunchPush = async (): Promise<PushMessage | null> => null;
