import type { AppAction } from '#/core/state/actions';
import { getStore } from '#/core/state/storeHolder';
import { LINK_MESSAGES, notificationActions } from '#/features/account/notices/pushTypes';
import { clearLaunchNotification } from '#/features/comingIn/launch/actions';
import { OPEN_DEEP_LINK_NOTIFICATION } from '#/features/service/links/actions';
import { recordError } from '#/platform/measuring/crashLog';
import type { PushData } from '#/platform/services/pushMessaging';
import type { PreNotificationState } from './types';

const ACCEPTED_TYPES: string[] = Object.values(notificationActions);

const toAction = (
  data: PushData,
  notificationState: PreNotificationState | null,
): AppAction | undefined => {
  const isLink = LINK_MESSAGES.includes(data.type);
  const type = isLink ? OPEN_DEEP_LINK_NOTIFICATION : data.type;
  // A link that arrives while the app is in use would tear the user away from a screen.
  if (!ACCEPTED_TYPES.includes(type) || (isLink && notificationState === 'foreground')) {
    return clearLaunchNotification();
  }
  if (typeof data.payload !== 'string') return { type } as AppAction;
  try {
    return { type, payload: JSON.parse(data.payload) } as AppAction;
  } catch {
    recordError(new Error('Error parsing notification payload.'));
    return undefined;
  }
};

/** Turns a push message into the store action of its type. */
export const handleNotificationData = (
  data: PushData,
  notificationState: PreNotificationState | null,
) => {
  const action = toAction(data, notificationState);
  if (action) getStore().dispatch(action);
};
