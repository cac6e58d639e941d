import { lazyScreen } from '../navigation/lazyScreen';

export const onboardingScreens = {
  launchRoot: lazyScreen(() =>
    import('./screens/LaunchContainer').then(file => file.LaunchContainer),
  ),
  onboarding: lazyScreen(() =>
    import('./screens/OnboardingContainer').then(file => file.OnboardingContainer),
  ),
  privacyPrompt: lazyScreen(() =>
    import('./screens/PrivacyPromptScreen').then(file => file.PrivacyPromptScreen),
  ),
};
