import { amplitudeClient, analyticsTracker } from '#/core/analytics/facade';
import { SessionNames, startTrace } from '#/core/analytics/tracing';
import { isRefusal } from '#/core/errors/isRefusal';
import { reportError } from '#/core/errors/reportError';
import { navigateToMain, resetToAppLoad } from '#/core/navigation/actions';
import { NavigationService } from '#/core/navigation/NavigationService';
import { apiEndpoints } from '#/core/requests/apiEndpoints';
import { action, type Action } from '#/core/state/actions';
import { call, put, select } from '#/core/state/effects';
import { inTurn } from '#/core/state/inTurn';
import type { Saga } from '#/core/state/types';
import { getRegion } from '#/features/account/consumer/selectors';
import { newAccessTokenReceived } from '#/features/comingIn/auth/actions';
import { clearRegistrationId } from '#/features/comingIn/auth/credentialStorage';
import type { AccessTokenBody } from '#/features/comingIn/auth/types';
import { RESET_FEED } from '#/features/shopping/feed/actions';
import { recordError } from '#/platform/measuring/crashLog';
import { VERIFY_ERROR, VERIFY_REQUEST, verifySuccess } from '../actions';
import { getRegistrationId } from '../selectors';
import { toReport } from '../toReport';
import { isSignUpUnknown, leaveForLogIn } from './leaveForLogIn';

type Attempt = Action<typeof VERIFY_REQUEST>;

const track = (metric: string) => analyticsTracker.fbTrackEvent('metric_verify', { metric });

/** The code is used up by now: a step that fails must not make it look refused. */
function* signIn(token: AccessTokenBody): Saga {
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
    try {
      yield* step;
    } catch (error) {
      recordError(error);
    }
  }
}

/** The code was right, and the answer that said so got lost. */
class AccountStandsError extends Error {}

/** Where the answer was lost, the account may stand: only another try tells. */
function* send({ registrationId, code }: Attempt): Saga<AccessTokenBody> {
  const region = yield* select(getRegion);
  const sendOnce = () => apiEndpoints.doVerifyRequest(registrationId, code, region);
  try {
    return yield* call(sendOnce);
  } catch (error) {
    if (isRefusal(error)) throw error;
  }
  try {
    return yield* call(sendOnce);
  } catch (error) {
    throw isSignUpUnknown(error) ? new AccountStandsError() : error;
  }
}

function* verify(attempt: Attempt): Saga {
  // The code before this one was right.
  if ((yield* select(getRegistrationId)) !== attempt.registrationId) return;
  const trace = startTrace({ name: SessionNames.registration.verify });
  try {
    yield* signIn(yield* send(attempt));
  } catch (error) {
    trace.incrementMetric('error_exception', 1);
    track(`failure_exception_error_${String(error)}`);
    amplitudeClient.logEventWithProps('Auth - SMS verification - Failed', {
      error: toReport(error),
    });
    reportError(toReport(error), 'VERIFY ERROR: ', VERIFY_REQUEST);
    yield* put(action(VERIFY_ERROR, { error }));
    if (error instanceof AccountStandsError) yield* leaveForLogIn();
  } finally {
    trace.stop();
  }
}

/** A code that is typed while another is on its way waits for that one's answer: it may have made the account. */
export const doVerify = (attempt: Attempt) => inTurn('codes', verify(attempt));
