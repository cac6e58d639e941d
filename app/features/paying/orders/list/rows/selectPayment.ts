import { amplitudeClient } from '#/core/analytics/facade';
import { NavigationService } from '#/core/navigation/NavigationService';
import {
  navigateToOrderConsumerLendingPayment,
  navigateToOrderInstallmentConsumerLendingPayment,
  navigateToOrderPayment,
} from '../../actions';
import { PaymentType } from '../../orderEnums';
import { title } from '../../orderHelpers';
import { PaymentOptions } from '../../payment/monthlyPlan/PaymentOptions';
import type { OrderRecord, PaymentScheduleRecord } from '../../types';

const getWayToPay = (order: OrderRecord, paymentSchedule: PaymentScheduleRecord) => {
  const backTitle = title(order);
  if (order.paymentType === PaymentType.PBI) {
    const navigateFrom = 'UPCOMING_PAYMENTS';
    return navigateToOrderPayment({ backTitle, order, paymentSchedule, navigateFrom });
  }
  if (order.paymentType !== PaymentType.PCL) return undefined;
  if (paymentSchedule.isInstallmentLastAndOwed || paymentSchedule.installmentLastAndOwed) {
    return navigateToOrderInstallmentConsumerLendingPayment({ backTitle, orderId: order.id });
  }
  const paymentOption = PaymentOptions.nextPayment;
  return navigateToOrderConsumerLendingPayment({
    backTitle,
    order,
    paymentSchedule,
    paymentOption,
  });
};

/** Opens the payment screen that fits the instalment. */
export const selectPayment = (order: OrderRecord | undefined, schedule: PaymentScheduleRecord) => {
  const way = order && getWayToPay(order, schedule);
  if (way) NavigationService.dispatch(way);
  // The event has always carried the instalment's id under this name.
  amplitudeClient.logEventWithProps('Click Pay', {
    orderId: schedule.id,
    amount: schedule.summary.payable?.amount,
  });
};
