import { formatAmountWithExchangeRate, formatMoney } from '#/core/i18n/money';
import type { OrderRecord, PaymentScheduleRecord } from '../../types';

/** In instalments of equal size, not rounded: one and a half are 1.5. */
export const countPaymentsMade = ({ orderSummary }: OrderRecord, required: number) => {
  const instalment = (orderSummary?.orderAmountAfterRefund?.amount ?? 0) / required;
  return (orderSummary?.paid.amount ?? 0) / instalment || 0;
};

const exchangeRateText = ({ exchangeRate, merchantOrderAmount: asked }: OrderRecord) =>
  exchangeRate && asked
    ? formatAmountWithExchangeRate(asked.amount, asked.currency, exchangeRate, true)
    : undefined;

/** What the headers of both generations are given. */
export const headerFigures = (order: OrderRecord, schedules: PaymentScheduleRecord[]) => ({
  merchantInfo: order.merchantInfo,
  orderChannel: order.channel,
  isPreorder: order.preorder,
  orderSummaryOwed: formatMoney(order.orderSummary?.owed ?? {}),
  amountWithExchangeRate: exchangeRateText(order),
  paymentsMadeCount: countPaymentsMade(order, schedules.length),
  requiredPayments: schedules.length,
});
