import { getIs3DSEnabled } from '#/core/featureFlags/selectors';
import { NavigationService } from '#/core/navigation/NavigationService';
import { getActiveRouteName } from '#/core/navigation/routeState';
import type { Action } from '#/core/state/actions';
import { ask, put, select } from '#/core/state/effects';
import { inTurn } from '#/core/state/inTurn';
import type { Saga } from '#/core/state/types';
import {
  CARD_CLIENT_SIDE_VALIDATION_FAILURE,
  CARD_CLIENT_SIDE_VALIDATION_SUCCESS,
  cardClientSideValidation,
  type PAYMENT_ADD_CARD_REQUESTED,
  resetNewCard,
  TOKENIZE_CARD_FAILURE,
  TOKENIZE_CARD_SUCCESS,
  tokenizeCard,
} from '../actions';
import { begin3DS } from '../threeDS/begin3DS';
import type { CardRecord } from '../types';
import { completeCheckedCard } from './completeCheckedCard';
import { logCardAddition } from './logCardAddition';
import { tellOfUnseenFailure } from './tellOfUnseenFailure';

type Request = Action<typeof PAYMENT_ADD_CARD_REQUESTED>;

/** Gives no card where a challenge is needed: the end of the challenge takes the addition up again. */
function* addWith3DS(
  traceId: string,
  { cardParams, originPath, callback }: Request,
): Saga<CardRecord | undefined> {
  const check = yield* begin3DS(traceId, originPath, true, 'BILLING');
  if (check === 'challenge') {
    NavigationService.navigate('addCard3DSWebView', {
      traceId,
      originalAction: cardParams,
      callback,
      workflow: 'BILLING',
    });
  }
  return check === 'passed' ? yield* completeCheckedCard(traceId, cardParams) : undefined;
}

function* addCard(requested: Request): Saga<CardRecord | undefined> {
  const shouldComplete = !(yield* select(getIs3DSEnabled));
  const result = yield* ask(tokenizeCard(requested.cardParams, shouldComplete), [
    TOKENIZE_CARD_SUCCESS,
    TOKENIZE_CARD_FAILURE,
  ]);
  if (result.type === TOKENIZE_CARD_FAILURE) return undefined;
  return result.tokeniseCardResult
    ? yield* addWith3DS(result.tokeniseCardResult.traceId, requested)
    : result.data;
}

export function* doPaymentsAddCard(requested: Request): Saga {
  const { cardParams, originPath, callback } = requested;
  const routeName = getActiveRouteName(NavigationService.state());

  const verdict = yield* ask(cardClientSideValidation(cardParams), [
    CARD_CLIENT_SIDE_VALIDATION_SUCCESS,
    CARD_CLIENT_SIDE_VALIDATION_FAILURE,
  ]);
  if (verdict.type === CARD_CLIENT_SIDE_VALIDATION_FAILURE) {
    logCardAddition('Added Payment Method Failed', cardParams, routeName);
    return;
  }

  const card = yield* inTurn('payments', addCard(requested));
  if (!card) {
    if (originPath === 'PROFILE') yield* tellOfUnseenFailure();
    return;
  }
  callback?.(card);
  yield* put(resetNewCard());
  logCardAddition('Added Payment Method', cardParams, routeName);
}
