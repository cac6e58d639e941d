import { amplitudeClient } from '#/core/analytics/facade';
import { t } from '#/core/i18n/I18n';
import { NavigationService } from '#/core/navigation/NavigationService';
import { isOnShow } from '#/core/navigation/presence';
import { showToast } from '#/core/sharedComponents/toast/actions';
import { action } from '#/core/state/actions';
import { delay, put, race, select, spawn, takeAnybodys } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import { SESSION_ENDS } from '#/features/comingIn/auth/actions';
import * as loyaltyActions from '#/features/rewards/loyalty/actions';
import { showLoyaltyToastOnOrderPayment } from '#/features/rewards/loyalty/selectors';
import { ORDER_PAYMENT_FLOW_SUCCESS } from '../../actions';
import { reloadAmountsToSpend } from '../../loading/afterPurchase';
import { owesNothing } from '../../orderHelpers';
import { getOrderItemById } from '../../selectors';
import { tellOf } from '../../tellOf';
import type { OrderRecord } from '../../types';
import { leavePaymentScreens, paying } from './paymentScreens';
import { reloadStates } from './reloadStates';
import type { Accepted, Payment } from './types';

// The payment has been accepted. Here the app tells of it.

/** The back-end takes this long to count a payment towards the limit. */
const COUNTING_DELAY = 31_000;

export function* countPaymentLater(): Saga {
  const { isDue } = yield* race({
    isDue: delay(COUNTING_DELAY),
    signedOut: takeAnybodys(SESSION_ENDS),
  });
  if (isDue) yield* reloadAmountsToSpend();
}

/** Gives the order as it stands after the payment, as far as it could be loaded. */
function* endPayment(
  { orderId, paymentSchedule }: Payment,
  { data }: Accepted,
): Saga<OrderRecord | undefined> {
  yield* reloadStates(orderId);
  yield* put(action(ORDER_PAYMENT_FLOW_SUCCESS, { data, paymentSchedule }));
  yield* spawn(countPaymentLater);
  return yield* select(getOrderItemById, orderId);
}

const logSuccess = ({ paymentMethod, amountType }: Payment, more?: object) =>
  amplitudeClient.logEventWithProps('Order Pay Instalment', {
    paymentMethod,
    status: 'Success',
    type: amountType,
    ...more,
  });

export function* finishCardPaymentFlow(payment: Payment, accepted: Accepted): Saga {
  const order = yield* endPayment(payment, accepted);
  const nuvra = accepted.data?.nuvra ?? undefined;
  const showConfetti = owesNothing(order);
  if (yield* select(showLoyaltyToastOnOrderPayment(nuvra))) {
    const { orderId } = payment;
    yield* put(loyaltyActions.showLoyaltyToastOnOrderPayment(nuvra, showConfetti, orderId));
  } else {
    const content = yield* tellOf(payment.orderId, t('orders.toast.paymentSuccess'));
    yield* put(showToast({ content, type: 'SUCCESS', showConfetti }));
  }
  logSuccess(payment, { paymentType: order?.paymentType });
  leavePaymentScreens(payment.orderId);
}

export function* finishBankAccountPaymentFlow(
  payment: Payment,
  accepted: Accepted,
  amount: string,
): Saga {
  const { orderId } = payment;
  const order = yield* endPayment(payment, accepted);
  logSuccess(payment);
  const isAwaited = isOnShow(paying(orderId));
  // Going back must not lead to a payment that is ready to be sent again.
  leavePaymentScreens(orderId);
  if (!isAwaited) {
    const content = yield* tellOf(orderId, t('orders.toast.paymentPending'));
    yield* put(showToast({ content, type: 'SUCCESS' }));
    return;
  }
  NavigationService.navigate('bankAccountPaymentSuccessPending', {
    amount,
    orderId: order?.id ?? Number(orderId),
    orderPaid: owesNothing(order),
    loyaltyToastData: accepted.data?.nuvra,
  });
}
