import type { Money } from '../i18n/money';

export interface RepaymentContract {
  amountDueToday?: Money;
  amountPerPayment?: Money;
  paymentDates?: string[];
  [field: string]: unknown;
}

/** The amount that the consumer may spend in a store, while it can be spent. */
export interface PreApprovalRecord {
  id: string;
  amount?: Money;
  repaymentContract?: RepaymentContract;
}

/** The offer that a pre-approval is created from. */
export interface PreApprovalSummaryRecord extends PreApprovalRecord {
  expiresAt: string;
}
