import { ask, select } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import { getIsPrivacyScreenEnabled } from '#/features/account/consumer/flagSelectors';
import { startOnboardingPrivacyRoutine } from '#/features/comingIn/onboarding/actions';

export function* promptPrivacy(creatingProfile = false): Saga {
  const isEnabled = yield* select(getIsPrivacyScreenEnabled);
  if (!isEnabled) return;
  const { trigger, FULFILL } = startOnboardingPrivacyRoutine;
  yield* ask(trigger({ creatingProfile }), FULFILL);
}
