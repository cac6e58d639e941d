import { roundToCents, sumAmounts } from '#/core/i18n/cents';
import { dateFormatter } from '#/core/i18n/dateFormatter';
import { t } from '#/core/i18n/I18n';
import type { Money } from '#/core/i18n/money';
import type { PaymentScheduleValue } from '../../paymentTypes';
import type { OrderId, PaymentScheduleRecord } from '../../types';
import type { SelectedInstalment } from '../types';

/** What the consumer chose on the screen before. */
export type ChosenAmount =
  | { paymentType: 'INSTALLMENT'; paymentSchedule: SelectedInstalment[]; currency: string }
  | { paymentType: 'PARTIAL'; paymentSchedule: Money }
  | { paymentType?: undefined; paymentSchedule: PaymentScheduleRecord };

/** "2nd payment" for a single instalment, "Payment total" for anything else. */
export const nameOfPayment = (position?: number) =>
  position
    ? dateFormatter.installmentDateTitleText(position, false, false)
    : t('orders.installmentPayment.paymentTextMap.total');

/** What is shown and what is sent, worked out together so that they can't differ. */
export const describeAmount = (
  chosen: ChosenAmount,
  orderId: OrderId,
): { total: Money; name: string; payload: PaymentScheduleValue } => {
  if (chosen.paymentType === 'INSTALLMENT') {
    const { paymentSchedule: list, currency } = chosen;
    const total = { amount: sumAmounts(list.map(({ amount }) => amount)), currency };
    return {
      total,
      name: nameOfPayment(list.length === 1 ? list[0].installmentOrder : undefined),
      payload: { ...total, paymentScheduleIds: list.map(({ id }) => id), orderId },
    };
  }
  if (chosen.paymentType === 'PARTIAL') {
    const { paymentSchedule } = chosen;
    // Rounded as the request rounds it: a typed amount may have three decimals.
    const total = { ...paymentSchedule, amount: roundToCents(paymentSchedule.amount) };
    return { total, name: nameOfPayment(), payload: paymentSchedule };
  }
  const { paymentSchedule } = chosen;
  return {
    total: paymentSchedule.summary.payable,
    name: nameOfPayment(paymentSchedule.installmentOrder),
    payload: paymentSchedule,
  };
};
