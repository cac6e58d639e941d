import { amplitudeClient } from '#/core/analytics/facade';
import { closeScreens } from '#/core/navigation/presence';
import { ask, select } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import {
  THREEDS_FINALISE_REQUEST_FAILURE,
  THREEDS_FINALISE_REQUEST_SUCCESS,
  threeDSFinalise,
} from '../actions';
import { get3DSId } from '../selectors';
import type { ThreeDSWorkflow } from '../types';

export const closeChallenge = () => closeScreens('addCard3DSWebView');

/** Asks whether the challenge was passed. Where it wasn't, its screen is closed; else the caller closes it. */
export function* finalise3DS(traceId: string, workflow: ThreeDSWorkflow): Saga<boolean> {
  const question = threeDSFinalise(traceId, yield* select(get3DSId), workflow);
  const { type } = yield* ask(question, [
    THREEDS_FINALISE_REQUEST_SUCCESS,
    THREEDS_FINALISE_REQUEST_FAILURE,
  ]);
  if (type === THREEDS_FINALISE_REQUEST_SUCCESS) return true;
  amplitudeClient.logEvent('Viewed 3DS verification Failed');
  closeChallenge();
  return false;
}
