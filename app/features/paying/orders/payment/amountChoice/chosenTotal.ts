import { sumAmounts } from '#/core/i18n/cents';
import { t } from '#/core/i18n/I18n';
import { formatMoney } from '#/core/i18n/money';
import { NavigationService } from '#/core/navigation/NavigationService';
import { navigateToOrderPayment } from '../../actions';
import { title } from '../../orderHelpers';
import type { OrderRecord, PaymentScheduleRecord } from '../../types';
import type { SelectedInstalment } from '../types';

export interface AmountChoiceProps {
  order: OrderRecord;
  /** The order's payable instalments, earliest first. Empty while all that is owed is on its way from a bank. */
  paymentSchedule: PaymentScheduleRecord[];
}

export const totalOf = (instalments: PaymentScheduleRecord[]) =>
  sumAmounts(instalments.map(({ summary }) => summary.payable.amount));

export const confirmText = (order: OrderRecord, amount: number) =>
  t('orders.confirmAmountMoney', {
    amount: formatMoney({ amount, currency: order.orderAmount.currency }),
  });

const toSelected = ({
  id,
  summary,
  installmentOrder,
}: PaymentScheduleRecord): SelectedInstalment => ({
  id,
  amount: summary.payable.amount,
  installmentOrder,
});

export const openConfirmation = (
  order: OrderRecord,
  chosen: PaymentScheduleRecord[],
  navigateFrom?: 'ORDER_DETAILS',
) =>
  NavigationService.dispatch(
    navigateToOrderPayment({
      backTitle: title(order),
      currency: order.orderAmount.currency,
      paymentType: 'INSTALLMENT',
      order,
      paymentSchedule: chosen.map(toSelected),
      navigateFrom,
    }),
  );

/** The late fee that an overdue instalment still includes, as money. */
export const lateFeeText = ({ overdue, summary: { owedLateFee } }: PaymentScheduleRecord) =>
  overdue && owedLateFee && owedLateFee.amount > 0 ? formatMoney(owedLateFee) : undefined;
