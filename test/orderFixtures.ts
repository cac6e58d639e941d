import type { MoneyText } from '#/core/i18n/money';
import { scanAndConvertFields } from '#/core/state/stateFromResponse';
import type {
  OrderAnswer,
  PaymentScheduleAnswer,
  PaymentScheduleSummaryAnswer,
} from '#/features/paying/orders/answers';
import { enhancePaymentSchedules } from '#/features/paying/orders/enhancePaymentSchedules';
import type { OrderRecord, PaymentScheduleRecord } from '#/features/paying/orders/types';

export const dollars = (amount: number): MoneyText => ({
  amount: amount.toFixed(2),
  currency: 'USD',
});

/** Order 1001 as the back-end sends it: $100 in four, of which $75 are owed. */
export const anOrderAnswer = ({
  owed = 75,
  ...fields
}: Partial<OrderAnswer> & { owed?: number } = {}): OrderAnswer => ({
  id: 1001,
  channel: 'ONLINE',
  source: 'MERCHANT',
  paymentType: 'PBI',
  orderDate: '2026-03-01',
  orderAmount: dollars(100),
  orderSummary: {
    owed: dollars(owed),
    paid: dollars(100 - owed),
    pending: dollars(0),
    refundedInstallment: dollars(0),
    orderAmountAfterRefund: dollars(100),
  },
  merchantInfo: { id: 7, name: 'Tarrow' },
  orderPayment: { method: 'CREDIT_CARD', token: 'card-1', brand: 'VISA', truncatedNumber: '4242' },
  supportedCardTypes: ['VISA', 'MASTERCARD'],
  paymentInterval: 'FORTNIGHTLY',
  ...fields,
});

export const anOrder = (fields?: Parameters<typeof anOrderAnswer>[0]): OrderRecord =>
  scanAndConvertFields(anOrderAnswer(fields));

type Amounts = Partial<Record<keyof PaymentScheduleSummaryAnswer, number>>;
export type ScheduleFields = Partial<PaymentScheduleAnswer> & Amounts;

/** An instalment of $25 of order 1001, owed unless the amounts say otherwise: `{ installmentOrder: 1, paid: 25 }`. */
export const aScheduleAnswer = ({
  paid = 0,
  owed = 25 - paid,
  pending = 0,
  payable = owed - pending,
  refundedInstallment = 0,
  orderFee = 0,
  owedLateFee = 0,
  installmentOrder = 2,
  orderId = 1001,
  ...fields
}: ScheduleFields = {}): PaymentScheduleAnswer => ({
  id: orderId * 100 + installmentOrder,
  orderId,
  installmentOrder,
  installmentsCount: 4,
  dueDate: new Date(Date.UTC(2026, 2, 1 + (installmentOrder - 1) * 14)).toISOString().slice(0, 10),
  originalAmount: dollars(25),
  overdue: false,
  summary: {
    paid: dollars(paid),
    owed: dollars(owed),
    pending: dollars(pending),
    payable: dollars(payable),
    refundedInstallment: dollars(refundedInstallment),
    orderFee: dollars(orderFee),
    owedLateFee: dollars(owedLateFee),
  },
  ...fields,
});

/** Instalments as the app holds them, numbered from 1: `someSchedules({ paid: 25 }, { overdue: true }, {}, {})`. */
export const someSchedules = (...each: ScheduleFields[]): PaymentScheduleRecord[] =>
  enhancePaymentSchedules(
    each.map((fields, index) => aScheduleAnswer({ installmentOrder: index + 1, ...fields })),
  ).map(schedule => scanAndConvertFields(schedule));

export const aSchedule = (fields: ScheduleFields = {}) =>
  someSchedules({ installmentOrder: 2, ...fields })[0];
