import { clearError } from '../errors/actions';
import { getRegistrationRedesignV1Enabled } from '../featureFlags/selectors';
import { resetToLaunchRoute } from '../navigation/actions';
import { NavigationService } from '../navigation/NavigationService';
import { call, put, select } from '../state/effects';
import type { Saga } from '../state/types';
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
