import { sumAmounts } from '#/core/i18n/cents';
import type { PaymentScheduleAnswer } from './answers';
import { sortByDueDate } from './byDate';
import { isPayable } from './enhancePaymentSchedules';
import type { NextDueInstallmentDetails } from './types';

/** The earliest day on which something is payable, with all that falls on it. */
export const getNextDuePaymentDetails = (
  schedules: readonly PaymentScheduleAnswer[],
): NextDueInstallmentDetails | null => {
  const payable = sortByDueDate(schedules.filter(isPayable));
  if (payable.length === 0) return null;
  const [{ dueDate, summary }] = payable;
  const amounts = payable
    .filter(schedule => schedule.dueDate === dueDate)
    .map(schedule => schedule.summary.payable.amount);
  return { dueDate, amount: { amount: sumAmounts(amounts), currency: summary.payable.currency } };
};
