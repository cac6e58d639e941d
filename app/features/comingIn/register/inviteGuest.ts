import { getIsOnboardingDisabled } from '#/core/featureFlags/selectors';
import { NavigationService } from '#/core/navigation/NavigationService';
import { getStore } from '#/core/state/storeHolder';

/** Leads a guest to where they can sign up or log in. */
export const inviteGuest = () =>
  NavigationService.navigate(
    getIsOnboardingDisabled(getStore().getState()) ? 'launchRoot' : 'onboarding',
  );
