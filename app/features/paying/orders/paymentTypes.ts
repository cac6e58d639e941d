import type { Money } from '#/core/i18n/money';
import type { TokenizeParams } from '#/features/paying/cards/types';
import type { OrderId, PaymentScheduleRecord } from './types';

/** A new card as its form holds it, or a saved one: `token`, `id` and `cardSecurityCode`. */
export type OrderCardParams = TokenizeParams;

/** The instalments that the consumer chose, and their sum. */
interface ChosenInstallments extends Money {
  paymentScheduleIds: number[];
  orderId: OrderId;
}

/** What is paid: chosen instalments, a custom amount, or one instalment of the upcoming list. */
export type PaymentTarget =
  | { paymentType: 'INSTALLMENT'; paymentSchedule: ChosenInstallments }
  | { paymentType: 'PARTIAL'; paymentSchedule: Money }
  | { paymentType?: undefined; paymentSchedule: PaymentScheduleRecord };

export type OrderPaymentType = PaymentTarget['paymentType'];
export type PaymentScheduleValue = PaymentTarget['paymentSchedule'];

export interface CardSideChoice {
  cardParams: OrderCardParams;
  isNewCard: boolean;
  isPayingWithApplePay: boolean;
  isPayingWithTindlePay: boolean;
}

/** `order` is the order's id. */
export type CardPaymentFields = PaymentTarget & CardSideChoice & { order: OrderId };

export type BankPaymentFields = PaymentTarget & {
  order: OrderId;
  /** Formatted for the confirmation. */
  paymentTotal: string;
  paymentMethodId: number | string;
};

export interface CardChangeFields {
  orderId: OrderId;
  cardParams: OrderCardParams;
  isNewCard: boolean;
  isPayingWithApplePay?: boolean;
  isPayingWithTinpay?: boolean;
  /** The order's owing instalments, for the wallet's sheet. */
  paymentSchedules: PaymentScheduleRecord[];
}
