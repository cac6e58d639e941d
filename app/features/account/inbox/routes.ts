import { animatedSheet, profileCard } from '#/core/navigation/presets';
import { closedToLinks, mainRoute } from '#/core/navigation/route';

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
