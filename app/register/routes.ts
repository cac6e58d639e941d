import { alwaysAnimatedSheet, sheet } from '../navigation/presets';
import { closedToLinks, unbuilt } from '../navigation/route';

export const registerRoutes = {
  registerAddressBottomSheet: unbuilt(sheet),
  registerSkipBottomSheet: unbuilt(alwaysAnimatedSheet),

  // In the launch stack, which has their presentation: navigators/launch and navigators/guest
  register: closedToLinks(unbuilt()),
  registerName: closedToLinks(unbuilt()),
  registrationContainer: closedToLinks(unbuilt()),
  verify: closedToLinks(unbuilt()),
  registerAddressSearch: closedToLinks(unbuilt()),
  registerAddressManual: closedToLinks(unbuilt()),
  registerAddCard: closedToLinks(unbuilt()),
  registerAddCardV2: closedToLinks(unbuilt()),
  registerForPushNotifications: closedToLinks(unbuilt()),
  registerForPushNotificationsV2: closedToLinks(unbuilt()),
  preApprovedSpendPrompt: closedToLinks(unbuilt()),
  creditLoading: closedToLinks(unbuilt()),
};
