import { alwaysAnimatedSheet, sheet } from '#/core/navigation/presets';
import { closedToLinks, mainRoute, route } from '#/core/navigation/route';

export const registerRoutes = {
  registerAddressBottomSheet: closedToLinks(
    mainRoute(sheet, () =>
      import('./address/RegisterAddressBottomSheet').then(file => file.RegisterAddressBottomSheet),
    ),
  ),
  registerSkipBottomSheet: closedToLinks(
    mainRoute(alwaysAnimatedSheet, () =>
      import('./profile/RegisterSkipBottomSheet').then(file => file.RegisterSkipBottomSheet),
    ),
  ),

  // In the launch stack, which has their presentation: navigators/launch and navigators/guest
  register: closedToLinks(
    route(() => import('./screens/RegisterMain').then(file => file.RegisterMain)),
  ),
  registerName: closedToLinks(
    route(() => import('./profile/RegisterNameContainer').then(file => file.RegisterNameContainer)),
  ),
  registrationContainer: closedToLinks(
    route(() => import('./screens/RegistrationContainer').then(file => file.RegistrationContainer)),
  ),
  verify: closedToLinks(
    route(() => import('./sms/VerifyContainer').then(file => file.VerifyContainer)),
  ),
  registerAddressSearch: closedToLinks(
    route(() =>
      import('./address/RegisterAddressSearchContainer').then(
        file => file.RegisterAddressSearchContainer,
      ),
    ),
  ),
  registerAddressManual: closedToLinks(
    route(() =>
      import('./address/RegisterAddressManualContainer').then(
        file => file.RegisterAddressManualContainer,
      ),
    ),
  ),
  registerAddCard: closedToLinks(
    route(() =>
      import('./card/RegisterAddCardContainer').then(file => file.RegisterAddCardContainer),
    ),
  ),
  registerAddCardV2: closedToLinks(
    route(() =>
      import('./card/RegisterAddCardContainerV2').then(file => file.RegisterAddCardContainerV2),
    ),
  ),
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
