import { CREATE_PROFILE_SUCCESS } from '../consumer/actions';
import { getRegistrationRedesignV1Enabled } from '../featureFlags/selectors';
import { POST_AUTH_FINISHED } from '../launch/actions';
import { GO_BACK, resetToLaunchRoute } from '../navigation/actions';
import { NavigationService } from '../navigation/NavigationService';
import { registerNextStep } from '../register/actions';
import { call, put, race, select, take } from '../state/effects';
import type { Saga } from '../state/types';
import { reportPromptFailure } from './promptHelpers';
import { trackSuccess } from './trackSuccess';

/** After the profile, its own steps start this sequence anew. */
export function* createProfile(): Saga {
  try {
    const { back } = yield* race({
      created: take(CREATE_PROFILE_SUCCESS),
      back: take(GO_BACK),
    });
    if (!back) return;
    yield* put({ type: POST_AUTH_FINISHED });
    trackSuccess();
  } catch (error) {
    yield* reportPromptFailure('CREATE PROFILE', error);
  }
}

export function* openProfileStep(): Saga {
  const isRedesigned = yield* select(getRegistrationRedesignV1Enabled);
  if (isRedesigned) yield* put(registerNextStep(3));
  yield* call(
    NavigationService.dispatch,
    resetToLaunchRoute(isRedesigned ? 'registrationContainer' : 'registerName'),
  );
  yield* call(createProfile);
}
