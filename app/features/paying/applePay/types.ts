import type { Money, MoneyText } from '#/core/i18n/money';
import type { ApplePayPayment } from '#/platform/paying/applePayHelper.types';
import type { ApplePayAvailability } from './constants';

export interface PaymentRoutingAnswer {
  routing?: { IN_STORE?: string | null } | null;
  url?: string | null;
}

/** Where wallet tokens are exchanged. */
export interface PaymentRoutingConfig {
  paymentRoutingKey: string;
  paymentUrl: string;
}

export interface ApplePayState {
  isFetching: boolean;
  showApplePayToolTip: boolean;
  applePayAvailability: ApplePayAvailability;
  paymentRoutingConfig: PaymentRoutingConfig | null;
}

export interface OwingSchedule {
  originalAmount?: Money | MoneyText;
  dueDate?: Date | string | null;
}

/** An amount, an instalment, or the instalments that are still to come. */
type Payable =
  | Money
  | MoneyText
  | { summary: { owed: Money | MoneyText } }
  | readonly OwingSchedule[];

/** What the payment sheet is shown for. An in-store pre-approval names no type. */
export interface SheetPurpose {
  paymentType?: 'ORDER' | 'ORDER_PAYMENT_CHANGE' | 'AGREEMENT_PAYMENT_CHANGE';
  paymentSchedules?: Payable | null;
}

export interface TokenRequest extends SheetPurpose {
  /** Of the order, the agreement or the pre-approval summary. */
  paymentId?: string | number | null;
  /** "PBI", or "PCL" for a monthly plan, which takes debit cards only. */
  orderPaymentType?: string | null;
}

export type TokenFailureMetric =
  | 'apple_pay_payment_sheet_failure'
  | 'apple_pay_token_json_parse_error'
  | 'apple_pay_token_json_null'
  | 'apple_pay_token_invalid_payment_method_type'
  | 'apple_pay_payment_routing_failure'
  | 'apple_pay_exchange_token_failure';

export type SheetFailureMode = 'paymentFailure' | 'userCancelled';

export interface ApplePaySource extends Omit<ApplePayPayment, 'apple_pay_token'> {
  token: string;
}

export interface ExchangeRequest extends PaymentRoutingConfig {
  consumerId: string;
  transactionReference: { id: TokenRequest['paymentId'] };
  source: ApplePaySource;
}

export interface ExchangeAnswer {
  data?: { source_id?: string; card_type?: string };
}

/** Where a wallet was made the preferred method, and whether that screen then closes. */
export interface PreferredChange {
  context?: 'profile' | 'in-store';
  shouldGoBack?: boolean;
}
