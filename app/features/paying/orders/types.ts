import type { Money } from '#/core/i18n/money';
import type { Converted } from '#/core/state/stateFromResponse';
import type {
  DisputeRecord,
  LoyaltyPoints,
  MerchantStore,
  OrderAnswer,
  OrderLoanAnswer,
  PaymentScheduleAnswer,
  PaymentScheduleEventAnswer,
  PpaDoc,
  RenderedPpa,
} from './answers';
import type { OrderState } from './orderEnums';

// What the app holds: amounts are numbers, dates are dates, and lists are position maps (`listFromPositions`).

/** A number in records, a text where it came from a link or a push message. */
export type OrderId = number | string;

export type OrderRecord = Converted<OrderAnswer>;
export type OrderLoan = Converted<OrderLoanAnswer>;
export type PaymentScheduleEvent = Converted<PaymentScheduleEventAnswer>;

export interface PaymentScheduleFlags {
  isPaid: boolean;
  isPending: boolean;
  isPayable: boolean;
  isRefunded: boolean;
  isCancelled: boolean;
  isPartialRefunded: boolean;
  /** Due on the earliest date of its order's payable instalments. Several can share that date. */
  isNextDue: boolean;
  isOrderFeeExisting: boolean;
  hasHistory: boolean;
}

/** One instalment of an order. */
export type PaymentScheduleRecord = Converted<
  Omit<PaymentScheduleAnswer, 'events'> &
    PaymentScheduleFlags & { events: PaymentScheduleEventAnswer[] }
>;

export interface NextDueInstallmentDetails {
  /** As the reply has it. Null when everything that is payable is deferred. */
  dueDate: string | null;
  amount: Money;
}

/** As the summary sent it, a text; before the first summary, 0 without a currency. */
export interface TotalOwed {
  amount: number | string;
  currency?: string;
}

/** By the number of days. Has no currency before the first summary. */
type PaymentSummary = Partial<Record<number, { total: { amount: number; currency?: string } }>>;

export interface OrderSliceState {
  /** First seen first. Each has its order in `items`. */
  fetchedIds: number[];
  /** How far down each list has been paged, Infinity where it is empty. Orders that arrive in other replies don't count. */
  lowestListedIds: Partial<Record<OrderState, number>>;
  items: Record<string, OrderRecord>;
  /** Of the orders that were opened. */
  paymentSchedules: Record<string, PaymentScheduleRecord>;
  /** The unpaid instalments of all orders. */
  owingPaymentSchedules: Record<string, PaymentScheduleRecord>;
  nextDueInstallmentDetails: NextDueInstallmentDetails | null;
  paymentSummary: PaymentSummary;
  totalOwed: TotalOwed | undefined;
  overdue: boolean | null;
  /** The order that is on show or being paid; null while its instalments load. */
  currentOrderId: number | null;
  /** The order that is to be the current one, also while its instalments load or when they fail. Null once it is left. */
  openedOrderId?: OrderId | null;
  loyaltyPoints: LoyaltyPoints;
  /** Whose points `loyaltyPoints` holds. */
  loyaltyPointsOrderId?: number;

  /** Shared by all five loads: the first reply clears it. */
  isFetching: boolean;
  /** Another page of the list may be asked for. */
  isFetchingEnabled: boolean;
  hasDoneFirstFetch: boolean;
  hasDoneFirstOwingFetch: boolean;
  errorKey?: string | null;
  errorMessage?: string | null;

  isPosting: boolean;
  /** Orders that a flow is changing. */
  underWay: string[];
  showFailureModal: boolean;
  applePayCardAccepted: boolean;
  paidOriginalAmount?: Money;

  disputeDetails: Partial<Record<string, DisputeRecord>>;
  isFetchingLogo: boolean;
  selectedStoreDetails: MerchantStore | null;
  ppaDocs: PpaDoc[];
  /** Whose documents `ppaDocs` holds. */
  ppaDocsOrderId: string | null;
  renderedPpa: RenderedPpa | null;

  showPaymentRescheduleTooltip: boolean;
  showOrderInfotip: boolean;
  showSliderWiggle: boolean;
  /** 0 is the spending limit, any other number the 15/30/60-day breakdown. */
  paymentsPagePreference: number;
  paymentsPagePreferenceSet: boolean;
}
