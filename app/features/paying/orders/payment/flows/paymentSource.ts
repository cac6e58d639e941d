import type { Money } from '#/core/i18n/money';
import { action } from '#/core/state/actions';
import { ask, put, select } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import {
  GET_APPLE_PAY_TOKEN_FAILURE,
  GET_APPLE_PAY_TOKEN_REQUEST,
  GET_APPLE_PAY_TOKEN_SUCCESS,
} from '#/features/paying/applePay/actions';
import type { TokenRequest } from '#/features/paying/applePay/types';
import {
  CARD_CLIENT_SIDE_VALIDATION_FAILURE,
  CARD_CLIENT_SIDE_VALIDATION_SUCCESS,
  cardClientSideValidation,
  TOKENIZE_CARD_FAILURE,
  TOKENIZE_CARD_SUCCESS,
  tokenizeCard,
} from '#/features/paying/cards/actions';
import { getTindlePaymentSourceId } from '#/features/paying/tindlePay/selectors';
import { ORDER_CARD_VALIDATION_FAILURE } from '../../actions';
import type { PaymentInitResult } from '../../answers';
import type { PaymentType } from '../../orderEnums';
import type { CardSideChoice, OrderCardParams } from '../../paymentTypes';
import type { OrderId } from '../../types';
import { INVALID_PAYMENT, OrderFailPaymentFlowError } from './OrderFailPaymentFlowError';

/** Gives the failure, which the card form shows, or nothing for a good card. */
export function* findCardError(card: OrderCardParams): Saga<object | undefined> {
  const outcome = yield* ask(cardClientSideValidation(card), [
    CARD_CLIENT_SIDE_VALIDATION_SUCCESS,
    CARD_CLIENT_SIDE_VALIDATION_FAILURE,
  ]);
  return outcome.type === CARD_CLIENT_SIDE_VALIDATION_FAILURE ? outcome : undefined;
}

export function* newCardValidation(card: OrderCardParams): Saga {
  if (!(yield* findCardError(card))) return;
  yield* put(action(ORDER_CARD_VALIDATION_FAILURE));
  throw new OrderFailPaymentFlowError(INVALID_PAYMENT);
}

/** Shows the wallet's sheet and gives the payment source. Closing the sheet fails without a word. */
export function* getApplePayToken(purpose: TokenRequest): Saga<string> {
  const outcome = yield* ask(action(GET_APPLE_PAY_TOKEN_REQUEST, purpose), [
    GET_APPLE_PAY_TOKEN_SUCCESS,
    GET_APPLE_PAY_TOKEN_FAILURE,
  ]);
  if (outcome.type === GET_APPLE_PAY_TOKEN_SUCCESS) return outcome.paymentSourceId;
  throw new OrderFailPaymentFlowError(outcome.error, outcome.userCancelled);
}

export function* getPaymentSource(
  { cardParams, isPayingWithApplePay, isPayingWithTindlePay }: CardSideChoice,
  amount: Money,
  orderId: OrderId,
  orderPaymentType: PaymentType,
): Saga<OrderCardParams> {
  if (isPayingWithApplePay) {
    const purpose = { paymentId: orderId, paymentSchedules: amount, orderPaymentType };
    return { paymentSourceId: yield* getApplePayToken({ paymentType: 'ORDER', ...purpose }) };
  }
  if (isPayingWithTindlePay) return { paymentSourceId: yield* select(getTindlePaymentSourceId) };
  return cardParams;
}

/** Hands the source to the vault, and gives the trace id that the vault answers with. */
export function* tokenizeSource(
  source: OrderCardParams,
  { url, traceId }: PaymentInitResult,
): Saga<string> {
  const outcome = yield* ask(tokenizeCard(source, false, url, traceId), [
    TOKENIZE_CARD_SUCCESS,
    TOKENIZE_CARD_FAILURE,
  ]);
  if (outcome.type === TOKENIZE_CARD_FAILURE) throw new OrderFailPaymentFlowError();
  return outcome.tokeniseCardResult?.traceId ?? traceId;
}
