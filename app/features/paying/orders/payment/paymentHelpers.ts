import {
  ACH_BANK_ACCOUNT_METHOD_TYPE,
  TINDLE_PAY_METHOD_TYPE,
} from '#/core/constants/bankAccounts';
import { subtractAmount } from '#/core/i18n/cents';
import type { Money } from '#/core/i18n/money';
import type { OrderRecord, OrderSliceState } from '../types';

export { enhancePaymentSchedules as getEnhancedPaymentSchedule } from '../enhancePaymentSchedules';

/** A bank account and Tindle Pay go by their id, all else by a token. */
export const getPaymentMethodAndIdByOrder = (order?: Pick<OrderRecord, 'orderPayment'> | null) => {
  const { method, id, token } = order?.orderPayment ?? {};
  const hasId = method === ACH_BANK_ACCOUNT_METHOD_TYPE || method === TINDLE_PAY_METHOD_TYPE;
  return { paymentMethod: method || null, paymentMethodId: hasId ? id : token || null };
};

/** What is owed and not on its way from a bank already. */
export const getPayable = (order?: OrderRecord): Money | undefined => {
  const { owed, pending } = order?.orderSummary ?? {};
  return owed && { ...owed, amount: subtractAmount(owed.amount, pending?.amount ?? 0) };
};

/** What the failure modal says, while it shows. */
export const getFailureText = ({ showFailureModal, errorMessage }: OrderSliceState) =>
  (showFailureModal && errorMessage) || undefined;

/** How a payment is classed, for analytics and to judge whether one without an answer may have been made. */
export const getSelectPaymentAmountType = (
  paymentType: string | undefined,
  paymentSchedule?: unknown,
) => {
  if (paymentType === 'PARTIAL') return 'CUSTOM';
  return Array.isArray(paymentSchedule) && paymentSchedule.length > 1 ? 'TOTAL' : 'NEXT';
};

export const getUnpaidPaymentSchedule = <Schedule extends { isPaid: boolean }>(
  schedules: readonly Schedule[],
) => schedules.filter(({ isPaid }) => !isPaid);
