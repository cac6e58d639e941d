import { amplitudeClient } from '#/core/analytics/facade';
import { isOnShow } from '#/core/navigation/presence';
import { action } from '#/core/state/actions';
import { ask, put, select, until } from '#/core/state/effects';
import { outOfTurn } from '#/core/state/inTurn';
import type { RootState, Saga } from '#/core/state/types';
import {
  THREEDS_INIT_REQUEST_FAILURE,
  THREEDS_INIT_REQUEST_SUCCESS,
  THREEDS_USER_CANCEL,
  threeDSInit,
} from '../actions';
import { get3DSChallengeState } from '../selectors';

const hasNoChallenge = (state: RootState) => !get3DSChallengeState(state);

/** The app holds one challenge at a time. One that the consumer has turned away from may never end by itself. */
function* endOtherChallenge(): Saga {
  while (!(yield* select(hasNoChallenge))) {
    if (isOnShow('addCard3DSWebView')) yield* outOfTurn(until(hasNoChallenge));
    else yield* put(action(THREEDS_USER_CANCEL));
  }
}

/** Asks whether the card's bank wants to challenge its holder. The caller opens the challenge. */
export function* begin3DS(
  ...check: Parameters<typeof threeDSInit>
): Saga<'failed' | 'challenge' | 'passed'> {
  yield* endOtherChallenge();
  const outcome = yield* ask(threeDSInit(...check), [
    THREEDS_INIT_REQUEST_SUCCESS,
    THREEDS_INIT_REQUEST_FAILURE,
  ]);
  if (outcome.type === THREEDS_INIT_REQUEST_FAILURE) {
    amplitudeClient.logEventWithProps('Viewed 3DS verification Initiate failed', {
      error: outcome,
    });
    return 'failed';
  }
  const challengeRequired = outcome.data?.challengeRequired;
  amplitudeClient.logEventWithProps('Viewed 3DS verification Initiate', { challengeRequired });
  return challengeRequired ? 'challenge' : 'passed';
}
