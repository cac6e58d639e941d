import type { Money } from '#/core/i18n/money';
import { apiEndpoints } from '#/core/requests/apiEndpoints';
import { request } from '#/core/requests/request';
import type { Action, Failure, Success } from '#/core/state/actions';
import { select } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import * as types from '../../actions';
import type { PaymentInitResult } from '../../answers';
import type { CardSideChoice } from '../../paymentTypes';
import { getOrderItemById } from '../../selectors';
import type { OrderId, PaymentScheduleRecord } from '../../types';
import { attemptPayment } from './attemptPayment';
import { nameCardSideMethod } from './describePayment';
import { finishCardPaymentFlow } from './finishPayment';
import { OrderFailPaymentFlowError } from './OrderFailPaymentFlowError';
import { getPaymentSource, newCardValidation, tokenizeSource } from './paymentSource';
import { requireAmount, requireStart } from './startPayment';
import type { Accepted, Payment } from './types';
import { toConfirmError } from './UnansweredPaymentError';

type Requested = CardSideChoice & { orderId: OrderId; paymentSchedule?: PaymentScheduleRecord };

/** Where paying an instalment and paying the plan off differ. */
interface Plan {
  amount: Money | null | undefined;
  start: () => Saga<Success<PaymentInitResult> | Failure>;
  confirm: (traceId: string) => Saga<Accepted | Failure>;
}

function* charge(requested: Requested, { amount, start, confirm }: Plan): Saga<Accepted> {
  const charged = requireAmount(amount);
  if (requested.isNewCard) yield* newCardValidation(requested.cardParams);

  const started = yield* start();
  if ('error' in started) throw new OrderFailPaymentFlowError(started.error);
  const initResult = requireStart(started.data);
  const source = yield* getPaymentSource(requested, charged, requested.orderId, 'PCL');
  yield* tokenizeSource(source, initResult);

  const confirmed = yield* confirm(initResult.traceId);
  if ('error' in confirmed) throw toConfirmError(confirmed.error, confirmed.error);
  return { data: confirmed.data };
}

function* payMonthlyPlan(requested: Requested, plan: Plan): Saga {
  const { orderId, paymentSchedule, isPayingWithApplePay, isPayingWithTindlePay } = requested;
  const paymentMethod = nameCardSideMethod(isPayingWithApplePay, isPayingWithTindlePay);
  const payment: Payment = { orderId, paymentMethod, amountType: 'NEXT', paymentSchedule };
  const accepted = yield* attemptPayment(payment, charge(requested, plan));
  if (accepted) yield* finishCardPaymentFlow(payment, accepted);
}

export function* doConsumerLendingSinglePaymentFlow(
  requested: Action<typeof types.CONSUMER_LENDING_SINGLE_PAYMENT_REQUEST>,
): Saga {
  const { paymentSchedule } = requested;
  yield* payMonthlyPlan(requested, {
    amount: paymentSchedule.summary.payable,
    start: () =>
      request({
        apiFunction: apiEndpoints.doInitConsumerLendingSinglePaymentRequest,
        apiArgumentsArray: [paymentSchedule.id],
        successType: types.CONSUMER_LENDING_INIT_SINGLE_PAYMENT_SUCCESS,
        failureType: types.CONSUMER_LENDING_INIT_SINGLE_PAYMENT_FAILURE,
      }),
    confirm: traceId =>
      request({
        apiFunction: apiEndpoints.doConfirmConsumerLendingSinglePaymentRequest,
        apiArgumentsArray: [traceId],
        successType: types.CONSUMER_LENDING_CONFIRM_SINGLE_PAYMENT_SUCCESS,
        failureType: types.CONSUMER_LENDING_CONFIRM_SINGLE_PAYMENT_FAILURE,
        changes: 'orders',
      }),
  });
}

export function* doConsumerLendingFullPaymentFlow(
  requested: Action<typeof types.CONSUMER_LENDING_FULL_PAYMENT_REQUEST>,
): Saga {
  const { orderId } = requested;
  const order = yield* select(getOrderItemById, orderId);
  yield* payMonthlyPlan(requested, {
    amount: order?.loan?.payoutAmount,
    start: () =>
      request({
        apiFunction: apiEndpoints.doInitConsumerLendingFullPaymentRequest,
        apiArgumentsArray: [orderId],
        successType: types.CONSUMER_LENDING_INIT_FULL_PAYMENT_SUCCESS,
        failureType: types.CONSUMER_LENDING_INIT_FULL_PAYMENT_FAILURE,
      }),
    confirm: traceId =>
      request({
        apiFunction: apiEndpoints.doConfirmConsumerLendingFullPaymentRequest,
        apiArgumentsArray: [orderId, traceId],
        successType: types.CONSUMER_LENDING_CONFIRM_FULL_PAYMENT_SUCCESS,
        failureType: types.CONSUMER_LENDING_CONFIRM_FULL_PAYMENT_FAILURE,
        changes: 'orders',
      }),
  });
}
