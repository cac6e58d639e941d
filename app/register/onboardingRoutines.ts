import { createRoutine } from '../helpers/createRoutine';

/** Shows the privacy prompt, once for each consumer. */
export const startOnboardingPrivacyRoutine = createRoutine('onboarding/START_ONBOARDING_PRIVACY', {
  trigger: (payload: { creatingProfile: boolean }) => ({ ...payload }),
});
