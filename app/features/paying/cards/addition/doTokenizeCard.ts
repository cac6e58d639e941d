import { EXTERNAL_REQUEST } from '#/core/requests/actionTypes';
import { apiEndpoints } from '#/core/requests/apiEndpoints';
import { request } from '#/core/requests/request';
import { type Action, action, type Failure } from '#/core/state/actions';
import { put } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import { UnansweredError } from '#/core/state/UnansweredError';
import {
  START_CARD_ADD_FAILURE,
  START_CARD_ADD_SUCCESS,
  TOKENIZE_CARD_FAILURE,
  type TOKENIZE_CARD_REQUEST,
  TOKENIZE_CARD_REQUEST_FAILURE,
  TOKENIZE_CARD_REQUEST_SUCCESS,
  TOKENIZE_CARD_SUCCESS,
} from '../actions';
import { isCardParam } from '../isCardParam';
import { completeCardAdd } from './completeCardAdd';

type Request = Action<typeof TOKENIZE_CARD_REQUEST>;
type Result = Action<typeof TOKENIZE_CARD_SUCCESS | typeof TOKENIZE_CARD_FAILURE>;

const ACCEPTED = 0;

function* tokenize({
  cardParams,
  shouldComplete,
  tokenizationUrl,
  traceId = '',
}: Request): Saga<Result> {
  let url = tokenizationUrl;
  let trace = traceId;
  if (!url) {
    const start = yield* request({
      successType: START_CARD_ADD_SUCCESS,
      failureType: START_CARD_ADD_FAILURE,
      apiFunction: apiEndpoints.doStartSchemeCardAddition,
    });
    if (start.type === START_CARD_ADD_FAILURE) {
      return action(TOKENIZE_CARD_FAILURE, {
        failure: { error: start.error },
        isStartFailure: true,
      });
    }
    url = start.data.tokenisationUrl;
    trace = start.data.traceId;
  }

  const outcome = yield* request({
    type: EXTERNAL_REQUEST,
    successType: TOKENIZE_CARD_REQUEST_SUCCESS,
    failureType: TOKENIZE_CARD_REQUEST_FAILURE,
    apiFunction: apiEndpoints.doTokenizeCardRequest,
    apiArgumentsArray: [url, trace, cardParams],
  });
  if (outcome.type === TOKENIZE_CARD_REQUEST_FAILURE) {
    const failure = { error: outcome.error };
    return action(TOKENIZE_CARD_FAILURE, { failure, resultCode: 'unknown' });
  }
  const reply = outcome.data;
  if (reply?.resultCode !== ACCEPTED) {
    return action(TOKENIZE_CARD_FAILURE, { resultCode: reply?.resultCode ?? 'unknown' });
  }
  if (!shouldComplete) return action(TOKENIZE_CARD_SUCCESS, { tokeniseCardResult: reply });

  const preferred = isCardParam(cardParams) ? cardParams.preferred : false;
  const card = yield* completeCardAdd(trace, cardParams, preferred);
  if (card) return action(TOKENIZE_CARD_SUCCESS, { data: { ...card, traceId: trace } });
  return action(TOKENIZE_CARD_FAILURE, card === null ? {} : { failure: 'silent' });
}

/** Hands a card to the vault. Ends with exactly one of the two results, for which other flows wait. */
export function* doTokenizeCard(requested: Request): Saga {
  let result: Result;
  try {
    result = yield* tokenize(requested);
  } catch (exception) {
    // Without an outcome where the consumer has signed out.
    const failure = exception instanceof UnansweredError ? 'silent' : (exception as Failure);
    result = action(TOKENIZE_CARD_FAILURE, { failure });
  }
  yield* put(result);
}
