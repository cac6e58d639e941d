import { getIsOnboardingDisabled } from '#/core/featureFlags/selectors';
import { getStore } from '#/core/state/storeHolder';
import { NavigationService } from './NavigationService';

/** Leads a guest to where they can sign up or log in. */
export const inviteGuest = () =>
  NavigationService.navigate(
    getIsOnboardingDisabled(getStore().getState()) ? 'launchRoot' : 'onboarding',
  );
