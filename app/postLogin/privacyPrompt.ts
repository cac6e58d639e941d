/*
 * Runs the onboarding privacy routine if its screen is enabled and waits for FULFILL, listening
 * before the trigger; creatingProfile is passed along to the routine.
 */
import { getIsPrivacyScreenEnabled } from '../consumer/flagSelectors';
import { startOnboardingPrivacyRoutine } from '../onboarding/actions';
import { all, put, select, take } from '../state/effects';
import type { Saga } from '../state/types';

export function* promptPrivacy(creatingProfile = false): Saga {
  const isEnabled = yield* select(getIsPrivacyScreenEnabled);
  if (!isEnabled) return;
  yield* all([
    take(startOnboardingPrivacyRoutine.FULFILL),
    put(startOnboardingPrivacyRoutine.trigger({ creatingProfile })),
  ]);
}
