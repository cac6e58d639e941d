import { isRefusal } from '#/core/errors/isRefusal';
import { apiEndpoints } from '#/core/requests/apiEndpoints';
import { request } from '#/core/requests/request';
import { shieldHelper } from '#/core/requests/shieldHelper';
import { action } from '#/core/state/actions';
import { ask, call, put, select } from '#/core/state/effects';
import type { RootState, Saga } from '#/core/state/types';
import { CLEAR_ORDER_ERROR_STATE } from '#/features/paying/orders/actions';
import {
  COMPLETE_CARD_ADD_FAILURE,
  COMPLETE_CARD_ADD_REQUEST,
  COMPLETE_CARD_ADD_SUCCESS,
  LIST_CARDS_SUCCESS,
  listCards,
} from '../actions';
import { isScanRequired } from '../cardErrors';
import { haveCardScanned } from '../scan/haveCardScanned';
import { getCards } from '../selectors';
import type { CardRecord, TokenizeParams } from '../types';

/** Another card may end in the same digits. */
const findAdded = (state: RootState, { cardNumber = '' }: TokenizeParams, known: Set<string>) =>
  getCards(state).find(
    ({ token, truncatedNumber }) => !known.has(token) && cardNumber.endsWith(truncatedNumber),
  );

/** Gives the added card; null when it was refused; nothing when the consumer left the scan that was asked for. */
export function* completeCardAdd(
  traceId: string,
  card: TokenizeParams,
  preferred = true,
): Saga<CardRecord | null | undefined> {
  yield* put(action(COMPLETE_CARD_ADD_REQUEST));
  const known = new Set((yield* select(getCards)).map(({ token }) => token));
  const headers = yield* call(shieldHelper.getHeaders);
  const outcome = yield* request({
    successType: COMPLETE_CARD_ADD_SUCCESS,
    failureType: COMPLETE_CARD_ADD_FAILURE,
    changes: ['cards', 'preApprovals'],
    readBack: {
      load: () => ask(listCards(), LIST_CARDS_SUCCESS),
      find: state => findAdded(state, card, known),
    },
    apiFunction: apiEndpoints.doCompleteSchemeCardAddition,
    apiArgumentsArray: [traceId, preferred, card.usedOCR ?? false, headers],
  });
  if (outcome.type === COMPLETE_CARD_ADD_SUCCESS) return outcome.data;
  if (!isRefusal(outcome.error)) {
    throw Object.assign(new Error('A new card got no answer'), { error: outcome.error });
  }
  if (!isScanRequired(outcome.error)) return null;
  yield* put(action(CLEAR_ORDER_ERROR_STATE));
  const isMatched = yield* haveCardScanned({ traceId, card });
  return isMatched ? yield* completeCardAdd(traceId, card, preferred) : undefined;
}
