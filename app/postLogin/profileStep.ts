/*
 * Opens the profile step and waits for the consumer to create a profile or go back. Going back
 * finishes the login without a profile.
 */
import { CREATE_PROFILE_SUCCESS } from '../consumer/actions';
import { POST_AUTH_FINISHED } from '../launch/actions';
import { GO_BACK } from '../navigation/actions';
import { showProfileStep } from '../register/showProfileStep';
import { call, put, race, take } from '../state/effects';
import type { Saga } from '../state/types';
import { reportPromptFailure } from './promptHelpers';
import { trackSuccess } from './trackSuccess';

/** After the profile, its own steps start this sequence anew. */
function* createProfile(): Saga {
  try {
    const { back } = yield* race({
      created: take(CREATE_PROFILE_SUCCESS),
      back: take(GO_BACK),
    });
    // A created profile ends this saga quietly; finishing here too would run the closing steps
    // ahead of the sequence that follows a sign-up.
    if (!back) return;
    yield* put({ type: POST_AUTH_FINISHED });
    trackSuccess();
  } catch (error) {
    yield* reportPromptFailure('CREATE PROFILE', error);
  }
}

export function* openProfileStep(): Saga {
  yield* call(showProfileStep);
  yield* call(createProfile);
}
