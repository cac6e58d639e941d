import type { MoneyText } from '../i18n/money';
import type { Converted } from '../state/stateFromResponse';

export interface RepaymentContractAnswer {
  amountDueToday?: MoneyText;
  amountPerPayment?: MoneyText;
  paymentDates?: string[];
}

export type RepaymentContract = Converted<RepaymentContractAnswer>;

/** The amount that the consumer may spend in a store, while it can be spent. */
export interface PreApprovalRecord {
  id: string;
  status?: string;
  paymentDetails?: { paymentMethodType?: string };
  amount?: MoneyText;
  repaymentContract?: RepaymentContractAnswer;
}

/** The offer that a pre-approval is created from. */
export interface PreApprovalSummaryRecord extends PreApprovalRecord {
  expiresAt: string;
  /** Where the card that pays is tokenised. */
  cardSetup?: { url: string; traceId: string };
}
