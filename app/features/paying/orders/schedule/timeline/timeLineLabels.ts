import type { I18n } from '#/core/i18n/I18n';
import { formatMoney, type Money } from '#/core/i18n/money';

export type Translator = Pick<typeof I18n, 't'>;

export const timeLineLabels = (i18n: Translator) => ({
  totalPaid: (date: string) => i18n.t('orders.paymentSchedule.totalPaid', { date }),
  totalRefunded: (date: string) => i18n.t('orders.paymentSchedule.totalRefunded', { date }),
  installmentPlan: i18n.t('orders.paymentSchedule.installmentPlan'),
  paidInterestWarning: i18n.t('orders.paymentSchedule.paidInterestWarning'),
  interestDescription: i18n.t('orders.paymentSchedule.interestDescription'),
  payment: i18n.t('orders.paymentSchedule.payment'),
  downPayment: i18n.t('orders.paymentSchedule.downPayment'),
  finalPayment: i18n.t('orders.paymentSchedule.finalPayment'),
  nextPayment: i18n.t('orders.paymentSchedule.nextPayment'),
  viewAll: i18n.t('orders.paymentSchedule.viewAll'),
  viewLess: i18n.t('orders.paymentSchedule.viewLess'),
  close: i18n.t('orders.paymentSchedule.close'),
  PAID: i18n.t('orders.paymentSchedule.paid'),
  PENDING: i18n.t('orders.paymentSchedule.pending'),
  OVERDUE: i18n.t('orders.paymentSchedule.overdue'),
  OVERDUE_INC_FEE: (fee: Money) =>
    i18n.t('orders.paymentSchedule.overdueIncFee2Line', { amount: formatMoney(fee) }),
  INC_ORDER_FEE: (fee: Money) =>
    i18n.t('orders.paymentSchedule.incOrderFee', { amount: formatMoney(fee) }),
  PARTIAL_REFUND: i18n.t('orders.paymentSchedule.partialRefund'),
  PARTIAL_PAID: i18n.t('orders.paymentSchedule.partialPayment'),
  REFUND: i18n.t('orders.paymentSchedule.refund'),
  CANCELLED: i18n.t('orders.paymentSchedule.cancelled'),
  XOFY: (x: number, y: number) => i18n.t('orders.paymentSchedule.xofy', { x, y }),
});
