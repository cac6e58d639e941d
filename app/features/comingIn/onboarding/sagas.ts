import { takeLatest } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import { untilSignOut } from '#/features/comingIn/auth/untilSignOut';
import { startOnboardingPrivacyRoutine } from './actions';
import { doStartOnboardingPrivacy } from './privacyPrompt';

export function* onboardingSagas(): Saga {
  yield* takeLatest(startOnboardingPrivacyRoutine.TRIGGER, untilSignOut(doStartOnboardingPrivacy));
}
