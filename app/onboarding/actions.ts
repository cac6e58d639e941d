import { createRoutine } from '../state/createRoutine';

/** Shows the privacy prompt once for each consumer. Its end is always announced by FULFILL. */
export const startOnboardingPrivacyRoutine = createRoutine('onboarding/START_ONBOARDING_PRIVACY', {
  trigger: (payload: { creatingProfile: boolean }) => ({ ...payload }),
});
