import { getIsOnboardingDisabled } from '../featureFlags/selectors';
import { NavigationService } from '../navigation/NavigationService';
import { getStore } from '../state/storeHolder';

/** Leads a guest to where they can sign up or log in. */
export const inviteGuest = () =>
  NavigationService.navigate(
    getIsOnboardingDisabled(getStore().getState()) ? 'launchRoot' : 'onboarding',
  );
