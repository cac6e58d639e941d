import { amplitudeClient } from '#/core/analytics/facade';
import { ask } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import {
  THREEDS_INIT_REQUEST_FAILURE,
  THREEDS_INIT_REQUEST_SUCCESS,
  threeDSInit,
} from '../actions';

/** Asks whether the card's bank wants to challenge its holder. The caller opens the challenge. */
export function* begin3DS(
  ...check: Parameters<typeof threeDSInit>
): Saga<'failed' | 'challenge' | 'passed'> {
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
