import type { MoneyText } from '#/core/i18n/money';
import type { LoyaltyToastInfo } from '#/features/rewards/loyalty/types';
import type { OrderChannel, PaymentType } from './orderEnums';

// What the back-end sends: amounts and dates are texts. `types.ts` has what the app makes of it.

interface MerchantInfo {
  id: number;
  name: string;
  logoUrl?: string | null;
  email?: string | null;
  contactUrl?: string | null;
  contactNumber?: string | null;
  /** Of the shop, for a purchase in store. */
  suburb?: string | null;
  state?: string | null;
}

/** What an order is charged to. Replies are merged, so fields of an earlier method may linger: go by `method`. */
export interface OrderPaymentMethod {
  method: 'CREDIT_CARD' | 'APPLE_PAY' | 'TINDLE_PAY' | 'ACH_BANK_ACCOUNT';
  /** Of the bank account or the Tindle Pay method. */
  id?: string | number;
  token?: string;
  brand?: string;
  truncatedNumber?: string;
  expiry?: string;
  tindletag?: string;
  issuingBank?: string;
  numberMask?: string;
}

interface OrderSummaryAnswer {
  /** Above zero while the order is active. Includes what is pending. */
  owed: MoneyText;
  paid: MoneyText;
  /** On its way from a bank account. */
  pending?: MoneyText;
  refundedInstallment?: MoneyText;
  orderAmountAfterRefund?: MoneyText;
  orderAmountAfterPromoDiscount?: MoneyText;
  totalPromoDiscountAmount?: MoneyText;
  donation?: { amount: MoneyText } | null;
}

export interface OrderLoanAnswer {
  /** Months. */
  term: number;
  monthlyPayment: MoneyText;
  amountFinanced: MoneyText;
  totalInterest: MoneyText;
  totalCost: MoneyText;
  /** What pays the plan off. Only the reply for a single order has it. */
  payoutAmount?: MoneyText | null;
  effectiveApr?: number;
  currentInterestRate?: number;
  currentInterestRateStartDate?: string;
  hasInterestRateChanged?: boolean;
}

interface OrderItem {
  id: number;
  name: string;
  quantity: number;
}

export interface OrderAnswer {
  id: number;
  token?: string;
  channel: OrderChannel;
  source?: string;
  paymentType: PaymentType;
  orderDate: string;
  orderAmount: MoneyText;
  orderSummary?: OrderSummaryAnswer;
  merchantInfo: MerchantInfo;
  orderPayment?: OrderPaymentMethod | null;
  orderItems?: OrderItem[];
  shippingAddress?: { line1?: string; suburb?: string; state?: string; postcode?: string } | null;
  supportedCardTypes?: string[];
  loan?: OrderLoanAnswer | null;
  /** The first instalment is a down payment. */
  paymentUpFront?: boolean;
  /** "FORTNIGHTLY"; any other value means monthly. */
  paymentInterval?: string;
  canBeDisputed?: boolean;
  /** "SUP", "ALIBABA", "CUSTOM_DECLINE", or another value for the standard way. */
  disputeFlowType?: string;
  autopayDisabled?: boolean;
  returningOrderInProgress?: boolean;
  preorder?: boolean;
  /** For a purchase in a foreign currency, with what the merchant asked in it. */
  exchangeRate?: number | null;
  merchantOrderAmount?: MoneyText | null;
  /** The transaction of the sibling money app that the order came from. */
  lmMoneyTransaction?: { amount: MoneyText } | null;
}

export interface PaymentScheduleEventAnswer {
  type: string;
  created?: string;
  amount: MoneyText;
  description?: string;
  paymentMethod?: {
    name?: string;
    brand?: string;
    truncatedNumber?: string;
    issuingBank?: string;
  } | null;
}

export interface PaymentScheduleSummaryAnswer {
  paid: MoneyText;
  owed: MoneyText;
  /** What can be paid now: what is owed and not pending. */
  payable: MoneyText;
  pending?: MoneyText;
  refundedInstallment?: MoneyText;
  orderFee?: MoneyText;
  owedLateFee?: MoneyText;
}

export interface PaymentScheduleAnswer {
  id: number;
  orderId: number;
  /** Null until the order is ready: the instalment is deferred. */
  dueDate: string | null;
  /** From 1. */
  installmentOrder: number;
  installmentsCount: number;
  originalAmount: MoneyText;
  overdue: boolean;
  summary: PaymentScheduleSummaryAnswer;
  events?: PaymentScheduleEventAnswer[];
  /** Paying it on time earns loyalty points. */
  isNuvraEligible?: boolean;
  /** The last owed instalment of a monthly plan is marked under either name. */
  isInstallmentLastAndOwed?: boolean;
  installmentLastAndOwed?: boolean;
}

export interface LoyaltyPoints {
  maxPoints?: string;
  pointsPerOnTimePayment?: string;
}

export interface OwingSchedulesAnswer {
  orders: OrderAnswer[];
  paymentSchedules: PaymentScheduleAnswer[];
}

export interface OrderSchedulesAnswer extends OwingSchedulesAnswer {
  nuvra?: LoyaltyPoints;
}

export interface AmountDueSummary {
  overdue: boolean;
  total?: MoneyText;
  /** What falls due within so many days. */
  paymentPeriods: { period: number; total: MoneyText }[];
}

/** Held as it came. */
export interface DisputeRecord {
  id: number | string;
  /** "CLOSE" once closed. */
  status: string;
  /** "PENDING_CONSUMER_RESPONSE" while the consumer is asked to accept or reject. */
  intent?: string | null;
  consumerDisplayState: string;
  createdAt: string;
  subject?: string;
  /** `identity` is "MERCHANT", "ADMIN", or another value for the consumer. */
  comments?: { id: number | string; identity: string; content: string; createdAt: string }[];
  attachments?: { id: number | string; commentId?: number | string | null; evidenceLink: string }[];
}

export interface DisputeAnswer {
  disputeEntities?: DisputeRecord[];
}

/** An agreement document of an order. */
export interface PpaDoc {
  documentId: string;
  docType: string;
}

export interface RenderedPpa {
  renderedHtml?: string;
}

export interface MerchantStore {
  attributes?: { new_logo_url?: string | null };
}

export interface OpenTicketsAnswer {
  tickets?: { ticketId: number | string }[];
}

export interface PaymentInitResult {
  /** Where the card is tokenised. */
  url: string;
  /** Ties tokenisation, 3-D Secure and confirmation together. */
  traceId: string;
}

/** A confirmation may come without content. */
export type PaymentConfirmation = { nuvra?: LoyaltyToastInfo } | null | undefined;

export interface RescheduleOptions {
  newPaymentDateOptions: string[];
}
