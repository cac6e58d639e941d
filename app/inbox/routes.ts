/*
 * Declares the inbox as a profile card, and the messaging sheet as a route closed to links; both
 * load their screen through import().
 */
import { animatedSheet, profileCard } from '../navigation/presets';
import { closedToLinks, mainRoute } from '../navigation/route';

export const inboxRoutes = {
  inboxNotifications: mainRoute(profileCard, () =>
    import('./screens/InboxNotificationsContainer').then(file => file.InboxNotificationsContainer),
  ),
  messagingBottomSheet: closedToLinks(
    mainRoute(animatedSheet, () =>
      import('./screens/MessagingBottomSheet').then(file => file.MessagingBottomSheet),
    ),
  ),
};
