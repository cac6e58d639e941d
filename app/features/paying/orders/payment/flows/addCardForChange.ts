import { amplitudeClient } from '#/core/analytics/facade';
import { getIs3DSEnabled } from '#/core/featureFlags/selectors';
import { NavigationService } from '#/core/navigation/NavigationService';
import { type Action, action } from '#/core/state/actions';
import { ask, put, select } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import * as cards from '#/features/paying/cards/actions';
import { completeCardAdd } from '#/features/paying/cards/addition/completeCardAdd';
import { begin3DS } from '#/features/paying/cards/threeDS/begin3DS';
import type { CardRecord } from '#/features/paying/cards/types';
import { ORDER_CHANGE_PREFERRED_CARD_TOKENIZATION_FAILURE } from '../../actions';
import type { CardChangeFields, OrderCardParams } from '../../paymentTypes';
import { isMethodRefused, OrderFailPaymentFlowError } from './OrderFailPaymentFlowError';
import { findCardError } from './paymentSource';

/** The card was not added, and the order slice shows why already. */
export class CardNotAddedError extends OrderFailPaymentFlowError {}

const leftTheScan = () => new OrderFailPaymentFlowError(undefined, true);

function* tokenizeNewCard(
  card: OrderCardParams,
  shouldComplete: boolean,
): Saga<Action<typeof cards.TOKENIZE_CARD_SUCCESS>> {
  const outcome = yield* ask(cards.tokenizeCard(card, shouldComplete), [
    cards.TOKENIZE_CARD_SUCCESS,
    cards.TOKENIZE_CARD_FAILURE,
  ]);
  if (outcome.type === cards.TOKENIZE_CARD_SUCCESS) return outcome;
  const { failure } = outcome;
  if (failure === 'silent') throw leftTheScan();
  if (failure && !isMethodRefused(failure.error))
    throw new OrderFailPaymentFlowError(failure.error);
  yield* put(action(ORDER_CHANGE_PREFERRED_CARD_TOKENIZATION_FAILURE));
  throw new CardNotAddedError();
}

/** From now on it is among the saved methods: should the change fail, the card can't be typed in again. */
export function* keepAddedCard(data?: CardRecord): Saga {
  yield* put(cards.resetNewCard());
  yield* put(action(cards.ADD_CARD_SUCCESS, { data }));
  yield* put(cards.selectExistingPaymentMethodAction());
}

/** Adds a card that has passed 3-D Secure, as the preferred one, and gives its token. */
export function* doCompleteCardAdd(traceId: string, params: OrderCardParams): Saga<string> {
  const card = yield* completeCardAdd(traceId, params);
  if (card) {
    yield* put(action(cards.TOKENIZE_CARD_SUCCESS, { data: { ...card, traceId } }));
    yield* keepAddedCard(card);
  }
  amplitudeClient.logEventWithProps('New Card Added 3DS Passed', { cardAdd: Boolean(card) });
  if (!card) throw card === null ? new CardNotAddedError() : leftTheScan();
  return card.token;
}

/** Adds the new card of a change and gives its token. Gives nothing where a challenge has taken over. */
export function* doAddNewCard(requested: CardChangeFields): Saga<string | undefined> {
  const { cardParams } = requested;
  const is3DSEnabled = yield* select(getIs3DSEnabled);
  const cardError = yield* findCardError(cardParams);
  if (cardError) throw new OrderFailPaymentFlowError(cardError, true);

  const { data, tokeniseCardResult } = yield* tokenizeNewCard(cardParams, !is3DSEnabled);
  if (!tokeniseCardResult) {
    if (!data) throw new OrderFailPaymentFlowError();
    yield* keepAddedCard(data);
    return data.token;
  }

  const { traceId } = tokeniseCardResult;
  const check = yield* begin3DS(traceId, 'ORDER_CHANGE_PREFERRED_CARD', true, 'BILLING');
  if (check === 'failed') throw new CardNotAddedError();
  if (check === 'passed') return yield* doCompleteCardAdd(traceId, cardParams);
  NavigationService.navigate('addCard3DSWebView', {
    traceId,
    originalAction: requested,
    workflow: 'BILLING',
  });
  return undefined;
}
