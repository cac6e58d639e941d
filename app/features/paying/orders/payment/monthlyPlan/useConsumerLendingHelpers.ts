import { CURRENCIES } from '#/core/constants/currencies';
import { formatMoney } from '#/core/i18n/money';
import { useOrderPaymentSchedules } from '../../hooks';
import type { OrderRecord, PaymentScheduleRecord } from '../../types';
import { PaymentOptions } from './PaymentOptions';

const NOT_LOADED = { amount: 0, currency: CURRENCIES.AUD };

/** The amounts of a monthly plan's two options. `instalment` stands in for the next one that is payable. */
export const useConsumerLendingHelpers = (
  order: OrderRecord | undefined,
  instalment?: PaymentScheduleRecord,
) => {
  const { payablePaymentSchedules } = useOrderPaymentSchedules(order?.id);
  const nextDueInstalment = instalment ?? payablePaymentSchedules.at(0);

  const moneyOf = (option: PaymentOptions) =>
    option === PaymentOptions.nextPayment
      ? nextDueInstalment?.summary.payable
      : order?.loan?.payoutAmount;

  return {
    nextDueInstalment,
    moneyAmountInString: (option: PaymentOptions) => formatMoney(moneyOf(option) ?? NOT_LOADED),
    isAmountKnown: (option: PaymentOptions) => (moneyOf(option)?.amount ?? 0) > 0,
  };
};
