import { lazyScreen } from '../navigation/lazyScreen';

export const inboxScreens = {
  inboxNotifications: lazyScreen(() =>
    import('./screens/InboxNotificationsContainer').then(file => file.InboxNotificationsContainer),
  ),
  messagingBottomSheet: lazyScreen(() =>
    import('./screens/MessagingBottomSheet').then(file => file.MessagingBottomSheet),
  ),
};
