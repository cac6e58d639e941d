import { navigateToMain, resetToAppLoad } from '#/core/navigation/actions';
import { NavigationService } from '#/core/navigation/NavigationService';
import type { Action } from '#/core/state/actions';
import { ask, call, put } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import { newAccessTokenReceived } from '#/features/comingIn/auth/actions';
import { clearRegistrationId } from '#/features/comingIn/auth/credentialStorage';
import {
  postAuthFlow,
  PRELOAD_FAILURE,
  PRELOAD_REQUEST,
  PRELOAD_SUCCESS,
} from '#/features/comingIn/launch/actions';
import { RESET_FEED } from '#/features/shopping/feed/actions';
import { recordError } from '#/platform/measuring/crashLog';
import type { VERIFY_SUCCESS } from '../actions';
import { showProfileStep } from '../showProfileStep';

/** From the accepted code to the profile step. */
export function* logInNewConsumer({ token }: Action<typeof VERIFY_SUCCESS>): Saga {
  clearRegistrationId().catch(recordError);
  yield* put(newAccessTokenReceived(token));
  yield* call(NavigationService.dispatch, navigateToMain());
  yield* put({ type: RESET_FEED });
  yield* call(NavigationService.dispatch, resetToAppLoad());
  const { type } = yield* ask({ type: PRELOAD_REQUEST, onRegister: true }, [
    PRELOAD_SUCCESS,
    PRELOAD_FAILURE,
  ]);
  // The sequence after a login tries once more, and knows where a failure leads.
  if (type === PRELOAD_FAILURE) yield* put(postAuthFlow());
  else yield* showProfileStep();
}
