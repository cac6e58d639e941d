import { amplitudeClient, analyticsTracker } from '#/core/analytics/facade';
import { SessionNames, startTrace } from '#/core/analytics/tracing';
import { reportError } from '#/core/errors/reportError';
import { apiEndpoints } from '#/core/requests/apiEndpoints';
import { sendUntilTold } from '#/core/requests/sendUntilTold';
import { action, type Action } from '#/core/state/actions';
import { put, select } from '#/core/state/effects';
import { inTurn } from '#/core/state/inTurn';
import type { Saga } from '#/core/state/types';
import { getRegion } from '#/features/account/consumer/selectors';
import { resendVerifyCode, VERIFY_ERROR, VERIFY_REQUEST, verifySuccess } from '../actions';
import { toReport } from '../toReport';
import { isSignUpUnknown } from './resendVerifyCode';

type Attempt = Action<typeof VERIFY_REQUEST>;

const track = (metric: string) => analyticsTracker.fbTrackEvent('metric_verify', { metric });

/** The code is wrong, or it was right and the answer that said so got lost. */
class UncertainError extends Error {}

function* verify({ registrationId, code }: Attempt): Saga {
  const trace = startTrace({ name: SessionNames.registration.verify });
  try {
    const region = yield* select(getRegion);
    const token = yield* sendUntilTold(
      `${registrationId} ${code}`,
      () => apiEndpoints.doVerifyRequest(registrationId, code, region),
      isSignUpUnknown,
    );
    // Nothing comes where an earlier try may have made the account.
    if (!token) throw new UncertainError();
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
    // Only a request for a new code tells whether the account stands.
    if (error instanceof UncertainError) yield* put(resendVerifyCode(registrationId));
  } finally {
    trace.stop();
  }
}

/** A code that is typed while another is on its way waits for that one's answer: it may have made the account. */
export const doVerify = (attempt: Attempt) => inTurn('codes', verify(attempt));
