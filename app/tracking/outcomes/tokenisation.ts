import { take } from 'redux-saga/effects';

import { analyticsEventNames } from '../../analytics/eventNames';
import { amplitudeClient } from '../../analytics/facade';
import { SessionNames, startTrace } from '../../analytics/tracing';
import {
  COMPLETE_CARD_ADD_FAILURE,
  COMPLETE_CARD_ADD_SUCCESS,
  TOKENIZE_CARD_FAILURE,
  TOKENIZE_CARD_REQUEST_FAILURE,
  TOKENIZE_CARD_REQUEST_SUCCESS,
  TOKENIZE_CARD_SUCCESS,
} from '../../cards/actions';
import type { AnyAction, Saga } from '../../state/types';
import { errorText } from '../errorText';
import { CARD } from './preApprovals';
import { metricEvent } from './records';

const logFinished = (properties: { status: string; errorCode?: string }) =>
  amplitudeClient.logEventWithProps(analyticsEventNames.FINISHED_TOKENISATION, {
    channelType: CARD,
    ...properties,
  });

export const traceTokenisationCard = ({ type, failure, resultCode }: AnyAction) => {
  if (type === TOKENIZE_CARD_SUCCESS) {
    logFinished({ status: 'Success' });
    return;
  }
  const errorCode = failure?.error?.json?.errorCode || resultCode || 'error_unknown';
  logFinished({ errorCode, status: 'Failure' });
  metricEvent(
    'metric_create_pre_approval_flow',
    `failure_tokenize_error_${resultCode ?? 'unknown'}`,
  );
};

const track = (result: string) => metricEvent('metric_tokenize_card', result);

/** The number 0 stands for a card that was accepted. */
function* getOutcome(resultCode: unknown, shouldComplete: boolean): Saga<string> {
  if (resultCode !== 0) return `failure_tokenization_${String(resultCode)}`;
  if (!shouldComplete) return 'success';
  // The flow may end without having completed the card, and then says only that it failed.
  const { type }: AnyAction = yield take([
    COMPLETE_CARD_ADD_SUCCESS,
    COMPLETE_CARD_ADD_FAILURE,
    TOKENIZE_CARD_FAILURE,
  ]);
  return type === COMPLETE_CARD_ADD_SUCCESS ? 'success' : `failure_complete_card_${resultCode}`;
}

export function* doTraceTokeniseCardFlow({ shouldComplete }: AnyAction): Saga {
  const trace = startTrace({ name: SessionNames.tokenizeCard });
  try {
    const { data }: AnyAction = yield take([
      TOKENIZE_CARD_REQUEST_SUCCESS,
      TOKENIZE_CARD_REQUEST_FAILURE,
    ]);
    const resultCode: unknown = data?.resultCode ?? 'unknown';
    const result = `result_${String(resultCode)}`;
    trace.incrementMetric(result, 1);
    track(result);
    track(yield* getOutcome(resultCode, Boolean(shouldComplete)));
  } catch (error) {
    trace.incrementMetric('exception_error', 1);
    track(`failure_exception_error_${errorText(error)}`);
  } finally {
    trace.stop();
  }
}
