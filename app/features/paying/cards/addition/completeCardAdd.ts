import { LUMORA_REQUEST } from '#/core/requests/actionTypes';
import { apiEndpoints } from '#/core/requests/apiEndpoints';
import { request } from '#/core/requests/request';
import { shieldHelper } from '#/core/requests/shieldHelper';
import { action } from '#/core/state/actions';
import { call, put } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import { CLEAR_ORDER_ERROR_STATE } from '#/features/paying/orders/actions';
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
