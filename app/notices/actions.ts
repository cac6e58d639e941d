/*
 * Builds the actions that add one notice or clear a channel. The removal carries just the channel,
 * so it cannot single out one notice.
 */
import type { InAppNotification, NoticeChannel } from './types';

export const ADD_NOTIFICATION = 'notification/ADD_NOTIFICATION';
export const REMOVE_CHANNEL_NOTIFICATIONS = 'notification/REMOVE_CHANNEL_NOTIFICATIONS';

export const addNotificationItem = (notification: InAppNotification) => ({
  type: ADD_NOTIFICATION,
  notification,
});

export const removeChannelNotifications = (channel: NoticeChannel) => ({
  type: REMOVE_CHANNEL_NOTIFICATIONS,
  channel,
});
