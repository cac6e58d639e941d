/*
 * Records how turning a card into a token went, in two independent ways. traceTokenisationCard
 * reacts to the final success or failure with a product event, and on failure also with a metric.
 * doTraceTokeniseCardFlow starts with the request, keeps a timing trace open while it waits for
 * the answer and, where asked, for the card to be completed, and counts both the raw result and
 * the outcome.
 */
import { analyticsEventNames } from '#/core/analytics/eventNames';
import { amplitudeClient } from '#/core/analytics/facade';
import { SessionNames, startTrace } from '#/core/analytics/tracing';
import { asApiError } from '#/core/errors/asApiError';
import type { Action } from '#/core/state/actions';
import { takeAnybodys } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import {
  COMPLETE_CARD_ADD_FAILURE,
  COMPLETE_CARD_ADD_SUCCESS,
  TOKENIZE_CARD_FAILURE,
  type TOKENIZE_CARD_REQUEST,
  TOKENIZE_CARD_REQUEST_FAILURE,
  TOKENIZE_CARD_REQUEST_SUCCESS,
  TOKENIZE_CARD_SUCCESS,
} from '#/features/paying/cards/actions';
import type { ResultCode } from '#/features/paying/cards/types';
import { errorText } from '../errorText';
import { CARD } from './preApprovals';
import { metricEvent } from './records';

const logFinished = (properties: { status: string; errorCode?: string | number }) =>
  amplitudeClient.logEventWithProps(analyticsEventNames.FINISHED_TOKENISATION, {
    channelType: CARD,
    ...properties,
  });

export const traceTokenisationCard = (
  outcome: Action<typeof TOKENIZE_CARD_SUCCESS | typeof TOKENIZE_CARD_FAILURE>,
) => {
  if (outcome.type === TOKENIZE_CARD_SUCCESS) {
    logFinished({ status: 'Success' });
    return;
  }
  // A failure can be the text 'silent' instead of an object, and then carries no error to read.
  // The code comes from the error's JSON first, then the result code, then 'error_unknown'. Since
  // || skips 0, a result code of 0 without an API code is logged as 'error_unknown', while the
  // metric below uses ?? and ends in 'error_0'.
  const { failure, resultCode } = outcome;
  const error = failure === 'silent' ? undefined : failure?.error;
  const errorCode = asApiError(error).json?.errorCode || resultCode || 'error_unknown';
  logFinished({ errorCode, status: 'Failure' });
  metricEvent(
    'metric_create_pre_approval_flow',
    `failure_tokenize_error_${resultCode ?? 'unknown'}`,
  );
};

const track = (result: string) => metricEvent('metric_tokenize_card', result);

/** The number 0 stands for a card that was accepted. */
function* getOutcome(resultCode: ResultCode, shouldComplete: boolean): Saga<string> {
  // A missing code arrives as 'unknown', which is not 0 and so gives
  // 'failure_tokenization_unknown'.
  if (resultCode !== 0) return `failure_tokenization_${resultCode}`;
  if (!shouldComplete) return 'success';
  // The flow may end without having completed the card, and then says only that it failed.
  const { type } = yield* takeAnybodys([
    COMPLETE_CARD_ADD_SUCCESS,
    COMPLETE_CARD_ADD_FAILURE,
    TOKENIZE_CARD_FAILURE,
  ]);
  // Only code 0 gets this far, so a failed completion reads 'failure_complete_card_0'.
  return type === COMPLETE_CARD_ADD_SUCCESS ? 'success' : `failure_complete_card_${resultCode}`;
}

export function* doTraceTokeniseCardFlow({
  shouldComplete,
}: Action<typeof TOKENIZE_CARD_REQUEST>): Saga {
  const trace = startTrace({ name: SessionNames.tokenizeCard });
  try {
    const answer = yield* takeAnybodys([
      TOKENIZE_CARD_REQUEST_SUCCESS,
      TOKENIZE_CARD_REQUEST_FAILURE,
      // The vault wasn't asked, or its answer isn't heard after a sign-out.
      TOKENIZE_CARD_FAILURE,
    ]);
    // Nothing is counted for this ending, but the finally block still stops the trace.
    if (answer.type === TOKENIZE_CARD_FAILURE) return;
    const data = answer.type === TOKENIZE_CARD_REQUEST_SUCCESS ? answer.data : undefined;
    const resultCode = data?.resultCode ?? 'unknown';
    const result = `result_${resultCode}`;
    trace.incrementMetric(result, 1);
    track(result);
    // With shouldComplete set this waits for the card to be completed, so the trace's time
    // includes that step. The raw result has already been counted by then.
    track(yield* getOutcome(resultCode, Boolean(shouldComplete)));
  } catch (error) {
    trace.incrementMetric('exception_error', 1);
    track(`failure_exception_error_${errorText(error)}`);
  } finally {
    trace.stop();
  }
}
