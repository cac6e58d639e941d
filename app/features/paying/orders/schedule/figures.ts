import { CURRENCIES } from '#/core/constants/currencies';
import { dateFormatter } from '#/core/i18n/dateFormatter';
import { formatMoney, formatNumber, type Money } from '#/core/i18n/money';
import type { PaymentScheduleRecord } from '../types';

/** The amount that an instalment is listed with: what is left to pay, or else what is on its way or was paid. */
export const listedAmountOf = ({
  summary,
  isPending,
  isPayable,
  isPaid,
}: PaymentScheduleRecord) => {
  if (isPending) return (isPayable ? summary?.payable : summary?.pending) ?? {};
  return (isPaid ? summary?.paid : summary?.owed) ?? {};
};

/** The amounts that a status is told from. If one is missing, the instalment has no status. */
export const statusAmountsOf = ({ summary }: PaymentScheduleRecord) => {
  const paid = summary?.paid?.amount;
  const refunded = summary?.refundedInstallment?.amount;
  const lateFee = summary?.owedLateFee;
  return typeof paid === 'number' &&
    typeof refunded === 'number' &&
    typeof lateFee?.amount === 'number'
    ? { paid, refunded, lateFee }
    : undefined;
};

/** A down payment stands before the count, as number 0. */
export const placeInPlan = (
  { installmentOrder, installmentsCount }: PaymentScheduleRecord,
  hasDownPayment = false,
) => {
  const uncounted = hasDownPayment ? 1 : 0;
  return { number: installmentOrder - uncounted, count: installmentsCount - uncounted };
};

export const formatLoanMoney = (money?: Money | null) =>
  formatMoney(money ?? { amount: 0, currency: CURRENCIES.AUD });

export const formatRate = (percent?: number | null) =>
  typeof percent === 'number' ? formatNumber(percent) : '-';

export const formatDay = (date?: Date | null) =>
  dateFormatter.formatWithI18n(date, dateFormatter.FORMAT_TYPE.NO_YEAR_WITH_DAY);
