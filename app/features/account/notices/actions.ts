import { action } from '#/core/state/actions';
import type { InAppNotification, NoticeChannel } from './types';

export const ADD_NOTIFICATION = 'notification/ADD_NOTIFICATION';
export const REMOVE_CHANNEL_NOTIFICATIONS = 'notification/REMOVE_CHANNEL_NOTIFICATIONS';

declare module '#/core/state/actions' {
  interface ActionFields {
    [ADD_NOTIFICATION]: { notification: InAppNotification };
    [REMOVE_CHANNEL_NOTIFICATIONS]: { channel: NoticeChannel };
  }
}

export const addNotificationItem = (notification: InAppNotification) =>
  action(ADD_NOTIFICATION, { notification });

export const removeChannelNotifications = (channel: NoticeChannel) =>
  action(REMOVE_CHANNEL_NOTIFICATIONS, { channel });
