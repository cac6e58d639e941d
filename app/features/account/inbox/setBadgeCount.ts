import { amplitudeClient } from '#/core/analytics/facade';
import { getInboxNotificationsEnabled } from '#/core/featureFlags/selectors';
import { getStore } from '#/core/state/storeHolder';
import { setAppIconBadge } from '#/platform/device/badge';

/** The number of unread messages, on the app's icon; 0 takes it away. */
export const setBadgeCount = (count: number) => {
  if (!getInboxNotificationsEnabled(getStore().getState())) return;
  if (count > 0) amplitudeClient.logEvent('App Inbox - App Icon Badged');
  setAppIconBadge(count);
};
