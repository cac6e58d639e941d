import type { Money, MoneyText } from '#/core/i18n/money';
import type { Converted } from '#/core/state/stateFromResponse';

export interface RepaymentContractAnswer {
  amountDueToday?: MoneyText;
  amountPerPayment?: MoneyText;
  paymentDates?: string[];
}

export type RepaymentContract = Converted<RepaymentContractAnswer>;

export type InStorePaymentMethod = 'APPLE_PAY' | 'TINDLE_PAY' | 'CREDIT_CARD';

/** Amounts and dates stay the texts that the back-end sent. */
interface Spendable {
  id: string;
  amount?: MoneyText;
  repaymentContract?: RepaymentContractAnswer;
  expiresAt?: string;
}

/** The amount that the consumer may spend in a store, while it can be spent. */
export interface PreApprovalRecord extends Spendable {
  status?: string;
  paymentDetails?: { paymentMethodType?: string };
}

export interface PreApprovalSummaryAnswer extends Spendable {
  /** Where the method that pays is tokenised. */
  cardSetup?: { url: string; traceId: string };
  purchasePaymentAgreementDocumentUrl?: string | null;
  renderedHtml?: string | null;
}

/** The offer that a pre-approval is created from. */
export interface PreApprovalSummaryRecord extends PreApprovalSummaryAnswer {
  expiresAt: string;
}

export interface PreApprovalError {
  /** The back-end's error code, a wallet card's type, or "TOKENIZATION". */
  key?: string | number;
  message: string;
  /** Of the call to action. */
  label?: string;
  /** The summary may come yet: the next look at a screen that shows it asks again. */
  mayPass?: boolean;
}

export interface PreApprovalState {
  preApproval: PreApprovalRecord | null;
  preApprovalSummary: PreApprovalSummaryRecord | null;
  repaymentContract: RepaymentContractAnswer | null;
  error: PreApprovalError | null;
}

/** What the push message of an approved order carries. */
export interface ApprovedOrder {
  id: string | number;
  orderId: string;
  orderAmount: Money | MoneyText;
  merchantName: string;
  merchantInfo: { name?: string };
  orderItems: unknown[];
  paymentSchedules: { dueDate: string | null; paymentAmount: Money | MoneyText }[];
  orderSummary: { totalPromoDiscountAmount?: Money | MoneyText };
}
