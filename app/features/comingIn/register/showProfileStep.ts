import { clearError } from '#/core/errors/actions';
import { getRegistrationRedesignV1Enabled } from '#/core/featureFlags/selectors';
import { resetToLaunchRoute } from '#/core/navigation/actions';
import { NavigationService } from '#/core/navigation/NavigationService';
import { call, put, select } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import { registerNextStep } from './actions';
import { PROFILE_STEP } from './steps';

/** For who is signed in and has no profile yet. */
export function* showProfileStep(): Saga {
  const isRedesigned = yield* select(getRegistrationRedesignV1Enabled);
  // An account that was refused before a login would show as a refused date of birth.
  yield* put(clearError());
  if (isRedesigned) yield* put(registerNextStep(PROFILE_STEP));
  yield* call(
    NavigationService.dispatch,
    resetToLaunchRoute(isRedesigned ? 'registrationContainer' : 'registerName'),
  );
}
