import { GO_BACK } from '#/core/navigation/actions';
import { call, put, race, take } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import { CREATE_PROFILE_SUCCESS } from '#/features/account/consumer/actions';
import { POST_AUTH_FINISHED } from '#/features/comingIn/launch/actions';
import { showProfileStep } from '#/features/comingIn/register/showProfileStep';
import { reportPromptFailure } from './promptHelpers';
import { trackSuccess } from './trackSuccess';

/** After the profile, its own steps start this sequence anew. */
function* createProfile(): Saga {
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
  yield* call(showProfileStep);
  yield* call(createProfile);
}
