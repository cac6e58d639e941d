import { CLEAR_ORDER_ERROR_STATE } from '../../orders/actions';
import { LUMORA_REQUEST } from '../../requests/actionTypes';
import { apiEndpoints } from '../../requests/apiEndpoints';
import { request } from '../../requests/request';
import { shieldHelper } from '../../requests/shieldHelper';
import { action } from '../../state/actions';
import { call, put } from '../../state/effects';
import type { Saga } from '../../state/types';
import {
  COMPLETE_CARD_ADD_FAILURE,
  COMPLETE_CARD_ADD_REQUEST,
  COMPLETE_CARD_ADD_SUCCESS,
} from '../actions';
import { isScanRequired } from '../cardErrors';
import { haveCardScanned } from '../scan/haveCardScanned';
import type { CardRecord, TokenizeParams } from '../types';

/** Gives the added card; null when it was refused; nothing when the consumer left the scan that was asked for. */
export function* completeCardAdd(
  traceId: string,
  card: TokenizeParams,
  preferred = true,
): Saga<CardRecord | null | undefined> {
  yield* put(action(COMPLETE_CARD_ADD_REQUEST));
  const headers = yield* call(shieldHelper.getHeaders);
  const outcome = yield* request({
    type: LUMORA_REQUEST,
    successType: COMPLETE_CARD_ADD_SUCCESS,
    failureType: COMPLETE_CARD_ADD_FAILURE,
    apiFunction: apiEndpoints.doCompleteSchemeCardAddition,
    apiArgumentsArray: [traceId, preferred, card.usedOCR ?? false, headers],
  });
  if (outcome.type === COMPLETE_CARD_ADD_SUCCESS) return outcome.data;
  if (!isScanRequired(outcome.error)) return null;
  yield* put(action(CLEAR_ORDER_ERROR_STATE));
  const isMatched = yield* haveCardScanned({ traceId, card });
  return isMatched ? yield* completeCardAdd(traceId, card, preferred) : undefined;
}
