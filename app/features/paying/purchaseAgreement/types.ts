import type { MoneyText } from '#/core/i18n/money';
import type { Converted } from '#/core/state/stateFromResponse';
import type { OrderAnswer, OrderPaymentMethod } from '#/features/paying/orders/answers';
import type { OrderChannel, PurchaseAgreementStatus, PurchaseAgreementType } from './enums';

export type PurchaseAgreementId = string | number;

/** A pre-order: its items are paid for once they are ready. */
export interface PurchaseAgreementAnswer {
  id: PurchaseAgreementId;
  status: PurchaseAgreementStatus;
  type?: PurchaseAgreementType;
  channel?: OrderChannel;
  createdAt: string;
  amount?: MoneyText;
  amountRemaining?: MoneyText;
  merchant?: {
    id?: string | number;
    companyName?: string;
    contactEmail?: string | null;
    contactNumber?: string | null;
    detailsUrl?: string | null;
  } | null;
  /** Only where the agreement was asked for by its id. */
  details?: {
    items?: { id: string | number; name: string; quantity: number; deposit?: boolean }[];
    shippingAddress?: OrderAnswer['shippingAddress'];
  } | null;
  paymentMethod?: OrderPaymentMethod | null;
}

export type PurchaseAgreementList =
  | PurchaseAgreementAnswer[]
  | { results: PurchaseAgreementAnswer[] };

export type PurchaseAgreementRecord = Converted<PurchaseAgreementAnswer>;

export interface PurchaseAgreementState {
  items: Record<string, PurchaseAgreementRecord>;
  currentPurchaseAgreementId: PurchaseAgreementId | null;
  isFetching: boolean;
  hasDoneFirstFetch: boolean;
  errorMessage: string | null;
  errorKey: string | null;
}
