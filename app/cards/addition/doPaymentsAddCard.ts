import { getIs3DSEnabled } from '../../featureFlags/selectors';
import { NavigationService } from '../../navigation/NavigationService';
import { getActiveRouteName } from '../../navigation/routeState';
import type { Action } from '../../state/actions';
import { put, select, take } from '../../state/effects';
import type { Saga } from '../../state/types';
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

export function* doPaymentsAddCard(requested: Request): Saga {
  const { cardParams, callback } = requested;
  const routeName = getActiveRouteName(NavigationService.state());
  const is3DSEnabled = yield* select(getIs3DSEnabled);

  yield* put(cardClientSideValidation(cardParams));
  const verdict = yield* take([
    CARD_CLIENT_SIDE_VALIDATION_SUCCESS,
    CARD_CLIENT_SIDE_VALIDATION_FAILURE,
  ]);
  if (verdict.type === CARD_CLIENT_SIDE_VALIDATION_FAILURE) {
    logCardAddition('Added Payment Method Failed', cardParams, routeName);
    return;
  }

  yield* put(tokenizeCard(cardParams, !is3DSEnabled));
  const result = yield* take([TOKENIZE_CARD_SUCCESS, TOKENIZE_CARD_FAILURE]);
  if (result.type === TOKENIZE_CARD_FAILURE) return;
  const card = result.tokeniseCardResult
    ? yield* addWith3DS(result.tokeniseCardResult.traceId, requested)
    : result.data;
  if (!card) return;

  callback?.(card);
  yield* put(resetNewCard());
  logCardAddition('Added Payment Method', cardParams, routeName);
}
