import type { PaymentTarget } from '../../paymentTypes';
import type { OrderId } from '../../types';
import { getSelectPaymentAmountType } from '../paymentHelpers';
import type { Payment, PaymentMethodName } from './types';

export const nameCardSideMethod = (isApplePay?: boolean, isTindlePay?: boolean) => {
  if (isApplePay) return 'APPLE_PAY';
  return isTindlePay ? 'TINDLE_PAY' : 'CREDIT_CARD';
};

export const describePayment = (
  requested: PaymentTarget & { order: OrderId },
  paymentMethod: PaymentMethodName,
): Payment => ({
  orderId: requested.paymentType ? requested.order : requested.paymentSchedule.orderId,
  paymentMethod,
  amountType: getSelectPaymentAmountType(requested.paymentType, requested.paymentSchedule),
  paymentSchedule: requested.paymentSchedule,
});
