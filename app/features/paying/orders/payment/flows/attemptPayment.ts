import { amplitudeClient } from '#/core/analytics/facade';
import { isTimeout } from '#/core/errors/isTimeout';
import { getErrorCode } from '#/core/errors/reportError';
import { sumAmounts } from '#/core/i18n/cents';
import { isOnShow } from '#/core/navigation/presence';
import { showToast } from '#/core/sharedComponents/toast/actions';
import { put, select, spawn, until } from '#/core/state/effects';
import { inTurn } from '#/core/state/inTurn';
import type { RootState, Saga } from '#/core/state/types';
import { recordError } from '#/platform/measuring/crashLog';
import { closeOrderErrorModal, orderPaymentFlowFailure, reloadAfterShopping } from '../../actions';
import { getListOrderPaymentSchedules, getOrderItemById, getOrdersState } from '../../selectors';
import { tellOf } from '../../tellOf';
import type { OrderId } from '../../types';
import { getFailureText } from '../paymentHelpers';
import { countPaymentLater } from './finishPayment';
import { OrderFailPaymentFlowError } from './OrderFailPaymentFlowError';
import { confirmingPayment, leavePaymentScreens } from './paymentScreens';
import { reloadOwed } from './reloadStates';
import type { Accepted, Payment } from './types';
import { UnansweredPaymentError } from './UnansweredPaymentError';

export const toFlowError = (thrown: unknown) => {
  if (thrown instanceof OrderFailPaymentFlowError) return thrown;
  recordError(thrown);
  return new OrderFailPaymentFlowError();
};

function* failOrderPaymentFlow(
  { paymentMethod, amountType }: Payment,
  error: unknown,
  hideError: boolean,
): Saga {
  yield* put(orderPaymentFlowFailure(error, hideError));
  amplitudeClient.logEventWithProps('Order Pay Instalment', {
    paymentMethod,
    status: 'Failure',
    type: amountType,
  });
}

/** For a consumer who has left the screen that would show the failure modal. */
export function* tellFailureByToast(orderId: OrderId): Saga {
  const text = getFailureText(yield* select(getOrdersState));
  if (!text) return;
  const content = yield* tellOf(orderId, text);
  yield* put(closeOrderErrorModal());
  yield* put(showToast({ content, type: 'FAILURE' }));
}

/** Also what is on its way from a bank. What is owed tells less: a fee may have been added. */
const getPaidAmount = (state: RootState, orderId: OrderId) => {
  const { paid, pending } = getOrderItemById(state, orderId)?.orderSummary ?? {};
  // Where that isn't known, it is never the same as before.
  return sumAmounts([paid?.amount ?? NaN, pending?.amount ?? 0]);
};

/** Of an amount of one's own, or a whole plan, no instalment tells. */
const areInstalmentsPaid = (state: RootState, { paymentSchedule: shown }: Payment) => {
  if (!shown || !('orderId' in shown)) return false;
  const ids = 'id' in shown ? [shown.id] : shown.paymentScheduleIds;
  const held = getListOrderPaymentSchedules(state);
  return ids.every(id => held[id] && !held[id].isPayable);
};

/** Any load of orders takes the modal away too, not only its button. */
function* leaveOnceRead(orderId: OrderId): Saga {
  yield* until(state => !getFailureText(getOrdersState(state)));
  leavePaymentScreens(orderId);
}

/** Paid or refunded elsewhere: what the screens still offer would be refused each time. */
function* reloadOnceRead(orderId: OrderId): Saga {
  yield* leaveOnceRead(orderId);
  yield* put(reloadAfterShopping());
}

/**
 * Runs the steps up to the confirmation and reports their failure. Gives nothing then, nor where the steps
 * hand over to 3-D Secure. What follows an accepted payment stays outside, so that it can't be told as failed.
 */
export function* attemptPayment(
  payment: Payment,
  steps: Saga<Accepted | undefined>,
): Saga<Accepted | undefined> {
  const { orderId } = payment;
  const paidBefore = yield* select(getPaidAmount, orderId);
  let mayBePaid = false;
  try {
    const accepted = yield* inTurn('payments', steps);
    if (accepted) return accepted;
  } catch (thrown) {
    const failure = toFlowError(thrown);
    if (failure instanceof UnansweredPaymentError) {
      const isLoaded = yield* reloadOwed(orderId);
      mayBePaid = !isLoaded || (yield* select(getPaidAmount, orderId)) !== paidBefore;
      // Phones lose the answer when the consumer leaves the app. The order tells what it would have told.
      if (isLoaded && mayBePaid && (yield* select(areInstalmentsPaid, payment)))
        return { data: null };
      // An instalment is refused the second time, an amount of one's own is taken again.
      mayBePaid ||= payment.amountType === 'CUSTOM' && isTimeout(failure.error);
      if (mayBePaid) yield* spawn(countPaymentLater);
    }
    yield* failOrderPaymentFlow(payment, failure.error, failure.hideError);
    if (getErrorCode(failure.error) === 'no_outstanding_payments')
      yield* spawn(reloadOnceRead, orderId);
  }

  // One more press could pay twice: the consumer is first shown the order as it now stands.
  if (isOnShow(confirmingPayment(orderId))) {
    if (mayBePaid) yield* spawn(leaveOnceRead, orderId);
    return undefined;
  }
  yield* tellFailureByToast(orderId);
  if (mayBePaid) leavePaymentScreens(orderId);
  return undefined;
}
