import { amplitudeClient, analyticsTracker } from '#/core/analytics/facade';
import { SessionNames, startTrace } from '#/core/analytics/tracing';
import { isRefusal } from '#/core/errors/isRefusal';
import { reportError } from '#/core/errors/reportError';
import { apiEndpoints } from '#/core/requests/apiEndpoints';
import { action, type Action } from '#/core/state/actions';
import { call, put, select } from '#/core/state/effects';
import { inTurn } from '#/core/state/inTurn';
import type { Saga } from '#/core/state/types';
import { getRegion } from '#/features/account/consumer/selectors';
import type { AccessTokenBody } from '#/features/comingIn/auth/types';
import { VERIFY_ERROR, VERIFY_REQUEST, verifySuccess } from '../actions';
import { toReport } from '../toReport';
import { isSignUpUnknown, leaveForLogIn } from './leaveForLogIn';

type Attempt = Action<typeof VERIFY_REQUEST>;

const track = (metric: string) => analyticsTracker.fbTrackEvent('metric_verify', { metric });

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
  const trace = startTrace({ name: SessionNames.registration.verify });
  try {
    const token = yield* send(attempt);
    track('success');
    amplitudeClient.logEvent('Auth - SMS verification - Success');
    yield* put(verifySuccess(token));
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
