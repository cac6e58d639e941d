import type {
  OrderAnswer,
  OrderPaymentMethod,
  PaymentScheduleAnswer,
} from '#/features/paying/orders/answers';
import type { CardSideChoice } from '#/features/paying/orders/paymentTypes';

export type BillingAgreementId = string | number;

export interface BillingAgreementPaymentMethod {
  /** Of a card: the saved card's id, not its token. */
  id?: string | number;
  type: OrderPaymentMethod['method'];
  cardBrand?: string;
  maskedPan?: string;
  /** Ready to show. */
  expiryDate?: string;
  issuingBank?: string;
  numberMask?: string;
}

/** Lets a merchant charge the consumer again and again. Held as it is received. */
export interface BillingAgreementRecord {
  id: BillingAgreementId;
  /** Every value but "ACTIVE" counts as inactive. */
  status: string;
  merchantName: string;
  createdAt: string;
  merchant?: {
    id?: string | number;
    tradingName?: string;
    contactEmail?: string | null;
    contactNumber?: string | null;
    contactUrl?: string | null;
  };
  paymentMethod?: BillingAgreementPaymentMethod | null;
}

export interface AgreementOrder extends Omit<OrderAnswer, 'merchantInfo'> {
  merchantInfo?: OrderAnswer['merchantInfo'];
  paymentSchedules?: PaymentScheduleAnswer[];
}

interface Entry {
  isFetching?: boolean;
  errorKey?: string | null;
  errorMessage?: string | null;
}

export interface BillingAgreementDetailsEntry extends Entry {
  details?: BillingAgreementRecord;
  showFailureModal?: boolean;
}

export interface BillingAgreementOrdersEntry extends Entry {
  relatedOrders?: AgreementOrder[];
}

export interface MethodChange extends Partial<CardSideChoice> {
  agreementId: BillingAgreementId;
  cardParams: CardSideChoice['cardParams'];
}

export interface RecurringPaymentsState {
  orders: Partial<Record<string, BillingAgreementOrdersEntry>>;
  /** Of the list. */
  isFetching: boolean;
  /** The agreements that are being cancelled, or that get another method. */
  isPosting: Partial<Record<string, boolean>>;
  billingAgreements: BillingAgreementRecord[];
  billingAgreementDetails: Partial<Record<string, BillingAgreementDetailsEntry>>;
  errorKey: string | null;
  errorMessage: string | null;
}
