/*
 * Maps the route names of registration to their presentation and, where there is one, to a loader
 * for the screen. A loader is a function around a dynamic import, so a screen's module is fetched
 * when the loader is called and not when this table is read. It then picks the named export, as
 * these modules are not used by a default one.
 */
import { alwaysAnimatedSheet, sheet } from '../navigation/presets';
import { closedToLinks, mainRoute, route, unbuilt } from '../navigation/route';

/**
 * The keys are the names used to navigate: showProfileStep resets to registrationContainer or
 * registerName, and the address search goes to registerAddressManual. Renaming a key means
 * changing those strings too.
 */
export const registerRoutes = {
  registerAddressBottomSheet: closedToLinks(
    mainRoute(sheet, () =>
      import('./address/RegisterAddressBottomSheet').then(file => file.RegisterAddressBottomSheet),
    ),
  ),
  registerSkipBottomSheet: unbuilt(alwaysAnimatedSheet),

  // In the launch stack, which has their presentation: navigators/launch and navigators/guest
  register: closedToLinks(
    route(() => import('./screens/RegisterMain').then(file => file.RegisterMain)),
  ),
  registerName: closedToLinks(unbuilt()),
  registrationContainer: closedToLinks(
    route(() => import('./screens/RegistrationContainer').then(file => file.RegistrationContainer)),
  ),
  verify: closedToLinks(
    route(() => import('./sms/VerifyContainer').then(file => file.VerifyContainer)),
  ),
  registerAddressSearch: closedToLinks(unbuilt()),
  registerAddressManual: closedToLinks(unbuilt()),
  registerAddCard: closedToLinks(unbuilt()),
  registerAddCardV2: closedToLinks(unbuilt()),
  registerForPushNotifications: closedToLinks(
    route(() =>
      import('./prompts/RegisterForPushNotifications').then(
        file => file.RegisterForPushNotifications,
      ),
    ),
  ),
  registerForPushNotificationsV2: closedToLinks(
    route(() =>
      import('./prompts/RegisterForPushNotificationsV2').then(
        file => file.RegisterForPushNotificationsV2,
      ),
    ),
  ),
  preApprovedSpendPrompt: closedToLinks(
    route(() =>
      import('./prompts/PreApprovedSpendPromptContainer').then(
        file => file.PreApprovedSpendPromptContainer,
      ),
    ),
  ),
  creditLoading: closedToLinks(
    route(() =>
      import('./prompts/CreditLoadingContainer').then(file => file.CreditLoadingContainer),
    ),
  ),
};
