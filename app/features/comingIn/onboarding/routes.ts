import { fadeModal } from '#/core/navigation/presets';
import { closedToLinks, mainRoute, route } from '#/core/navigation/route';

export const onboardingRoutes = {
  onboarding: closedToLinks(
    mainRoute(fadeModal, () =>
      import('./screens/OnboardingContainer').then(file => file.OnboardingContainer),
    ),
  ),

  // In the launch stack, which has their presentation: navigators/launch and navigators/guest
  launchRoot: closedToLinks(
    route(() => import('./screens/LaunchContainer').then(file => file.LaunchContainer)),
  ),
  privacyPrompt: closedToLinks(
    route(() => import('./screens/PrivacyPromptScreen').then(file => file.PrivacyPromptScreen)),
  ),
};
