import type { RootState } from '#/core/state/types';
import { getLoyaltyV2NotificationIndicatorEnabled } from '#/features/rewards/loyalty/selectors';
import type { NoticeChannel } from './types';

export const getNotifications = (state: RootState) => state.notification.notifications;

/** Loyalty notices stay stored while their indicator is off, and count nothing. */
export const getNotificationsCountByChannels =
  (channels: readonly NoticeChannel[]) => (state: RootState) =>
    getNotifications(state).filter(
      ({ channel }) =>
        channels.includes(channel) &&
        (channel !== 'loyalty' || getLoyaltyV2NotificationIndicatorEnabled(state)),
    ).length;
