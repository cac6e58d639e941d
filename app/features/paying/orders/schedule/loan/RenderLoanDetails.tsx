/*
 * Lists the money figures of an order's loan, one row each. They are read from the order as they
 * stand, except the down payment, which comes from the order's payment schedules or is a zero made
 * here. Loan and summary may be missing, so a row accepts an undefined amount and leaves its text
 * to formatLoanMoney.
 */
import { View } from 'react-native';

import { dateFormatter } from '#/core/i18n/dateFormatter';
import { t } from '#/core/i18n/I18n';
import type { Money } from '#/core/i18n/money';
import { getCurrentLocale } from '#/core/requests/context';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';
import { useOrderPaymentSchedules } from '../../hooks';
import type { OrderRecord } from '../../types';
import { formatLoanMoney, formatRate } from '../figures';

interface RowProps {
  title: string;
  value?: Money;
  subtitle?: { text: string; testID: string };
}

/** Three tenths, or more: an amount must not break. */
const valueColumn = { minWidth: '30%' } as const;

/**
 * Being accessible, the row is one element to a screen reader, with title, amount and subtitle
 * read together.
 */
const Row = ({ title, value, subtitle }: RowProps) => (
  <View accessible style={s.pv2}>
    <View style={s.flx_row}>
      <LMText style={[s.f6, s.gray40, s.flx_i]}>{title}</LMText>
      <LMText style={[s.f6, s.gray40, s.tr, valueColumn]}>{formatLoanMoney(value)}</LMText>
    </View>
    {subtitle ? (
      <LMText style={[s.f7, s.b, s.gray40]} testID={subtitle.testID}>
        {subtitle.text}
      </LMText>
    ) : null}
  </View>
);

/**
 * Gives the interest row its subtitle, or undefined, for which Row draws none. It takes both a
 * current locale and a loan marked as changed. A start date that formats to nothing reads as a
 * dash.
 */
const rateChangeOf = ({ loan }: OrderRecord) => {
  if (!getCurrentLocale() || !loan?.hasInterestRateChanged) return undefined;
  return {
    text: t('orders.orderDetail.loanDetails.updatedInterest', {
      amount: formatRate(loan.currentInterestRate),
      date: dateFormatter.formatAs(loan.currentInterestRateStartDate ?? null, 'll') || '-',
    }),
    testID: 'updated-interest-subtitle',
  };
};

/**
 * With paymentUpFront the first schedule is the down payment, and its amount is undefined as long
 * as the list is empty. Otherwise the order amount is copied with its amount set to 0, which keeps
 * the currency: an order in euros shows 0,00 € in French.
 */
export const RenderLoanDetails = ({ order }: { order: OrderRecord }) => {
  const { loan, orderAmount, orderSummary, paymentUpFront } = order;
  const { paymentSchedules } = useOrderPaymentSchedules(order.id);
  return (
    <>
      <Row
        title={t('orders.orderDetail.loanDetails.orderAmount')}
        value={orderSummary?.orderAmountAfterRefund}
      />
      <Row
        title={t('orders.orderDetail.loanDetails.downPayment')}
        value={
          paymentUpFront ? paymentSchedules.at(0)?.originalAmount : { ...orderAmount, amount: 0 }
        }
      />
      <Row
        title={t('orders.orderDetail.loanDetails.amountFinanced')}
        value={loan?.amountFinanced}
      />
      <Row
        title={t('orders.orderDetail.loanDetails.interest', {
          amount: formatRate(loan?.effectiveApr),
        })}
        value={loan?.totalInterest}
        subtitle={rateChangeOf(order)}
      />
      <Row title={t('orders.orderDetail.loanDetails.totalCost')} value={loan?.totalCost} />
      <Row
        title={t('orders.orderDetail.loanDetails.totalPaid')}
        value={orderSummary?.paid}
        subtitle={{
          text: t('orders.paymentSchedule.paidInterestWarning'),
          testID: 'interest-not-refundable-subtitle',
        }}
      />
      <Row
        title={t('orders.orderDetail.loanDetails.refunded')}
        value={orderSummary?.refundedInstallment}
      />
    </>
  );
};
