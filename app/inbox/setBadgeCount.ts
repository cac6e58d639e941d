/*
 * Sets the app icon's number if the inbox flag is on. The event is logged only above 0, so
 * clearing the badge leaves no event.
 */
import { setAppIconBadge } from '../../platform/device/badge';
import { amplitudeClient } from '../analytics/facade';
import { getInboxNotificationsEnabled } from '../featureFlags/selectors';
import { getStore } from '../state/storeHolder';

/** The number on the app's icon; 0 takes it away. */
export const setBadgeCount = (count: number) => {
  if (!getInboxNotificationsEnabled(getStore().getState())) return;
  if (count > 0) amplitudeClient.logEvent('App Inbox - App Icon Badged');
  setAppIconBadge(count);
};
