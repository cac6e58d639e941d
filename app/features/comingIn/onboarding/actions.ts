import { createRoutine, type RoutineFields } from '#/core/state/createRoutine';

/** Shows the privacy prompt once for each consumer. Its end is always announced by FULFILL. */
export const startOnboardingPrivacyRoutine = createRoutine('onboarding/START_ONBOARDING_PRIVACY', {
  trigger: (payload: { creatingProfile: boolean }) => ({ ...payload }),
});

declare module '#/core/state/actions' {
  interface ActionFields extends RoutineFields<typeof startOnboardingPrivacyRoutine> {}
}
