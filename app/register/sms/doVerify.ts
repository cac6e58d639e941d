/*
 * Trades the SMS code for an access token and signs the consumer in with it. doVerify sends the
 * code with the consumer's region and passes the token to signIn, which runs its steps one by one.
 * A refused or failed request ends in VERIFY_ERROR, while a failing sign-in step is only recorded.
 */
import { recordError } from '../../../platform/measuring/crashLog';
import { amplitudeClient, analyticsTracker } from '../../analytics/facade';
import { SessionNames, startTrace } from '../../analytics/tracing';
import { newAccessTokenReceived } from '../../auth/actions';
import { clearRegistrationId } from '../../auth/credentialStorage';
import type { AccessTokenBody } from '../../auth/types';
import { getRegion } from '../../consumer/selectors';
import { reportError } from '../../errors/reportError';
import { RESET_FEED } from '../../feed/actions';
import { navigateToMain, resetToAppLoad } from '../../navigation/actions';
import { NavigationService } from '../../navigation/NavigationService';
import { apiEndpoints } from '../../requests/apiEndpoints';
import { action, type Action } from '../../state/actions';
import { call, put, select } from '../../state/effects';
import type { Saga } from '../../state/types';
import { VERIFY_ERROR, VERIFY_REQUEST, verifySuccess } from '../actions';
import { toReport } from '../toReport';

const track = (metric: string) => analyticsTracker.fbTrackEvent('metric_verify', { metric });

/** The code is used up by now: a step that fails must not make it look refused. */
function* signIn(token: AccessTokenBody): Saga {
  // Nothing in this list runs until the loop yields it, so the order here is the order of effects.
  // The stored registration id goes first, because checkForPartialRegistration takes an id it
  // finds for an unfinished sign-up.
  const steps = [
    call(clearRegistrationId),
    put(newAccessTokenReceived(token)),
    call(NavigationService.dispatch, navigateToMain()),
    put({ type: RESET_FEED }),
    call(NavigationService.dispatch, resetToAppLoad()),
    put(verifySuccess(token)),
    call(track, 'success'),
    call(amplitudeClient.logEvent, 'Auth - SMS verification - Success'),
  ];
  for (const step of steps) {
    // The try is inside the loop: if the third step throws, the fourth to the eighth still run,
    // and doVerify's catch doesn't see the error.
    try {
      yield* step;
    } catch (error) {
      recordError(error);
    }
  }
}

export function* doVerify({ registrationId, code }: Action<typeof VERIFY_REQUEST>): Saga {
  const trace = startTrace({ name: SessionNames.registration.verify });
  try {
    const region = yield* select(getRegion);
    const token = yield* call(apiEndpoints.doVerifyRequest, registrationId, code, region);
    yield* signIn(token);
  } catch (error) {
    trace.incrementMetric('error_exception', 1);
    track(`failure_exception_error_${String(error)}`);
    amplitudeClient.logEventWithProps('Auth - SMS verification - Failed', {
      error: toReport(error),
    });
    reportError(toReport(error), 'VERIFY ERROR: ', VERIFY_REQUEST);
    yield* put(action(VERIFY_ERROR, { error }));
  } finally {
    // Runs on success, on failure and when the saga is cancelled, so the trace doesn't stay open.
    trace.stop();
  }
}
