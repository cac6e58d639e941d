import type { MoneyText } from '#/core/i18n/money';

// Both lists are held as they came.

/** A refund made in store that the back-end couldn't match to an order. */
export interface OrphanedRefundItem {
  id: number | string;
  /** As the card network names the merchant. */
  schemeMerchantName: string;
  refundAmount: MoneyText;
  refundDate: string;
}

/** An order that a refund may belong to. */
export interface RefundCandidateOrder {
  id: number | string;
  merchantName: string;
  originalAmount: MoneyText;
  orderDate: string;
}

export type LookUpStatus = 'loading' | 'loaded' | 'failed';

export interface RefundsState {
  orphaned: OrphanedRefund;
  /** The last request for candidates. Only once it is loaded are the held ones this refund's. */
  lookUp: { refundId: OrphanedRefundItem['id']; status: LookUpStatus } | null;
}

export interface OrphanedRefund {
  refunds: OrphanedRefundItem[];
  /** For the refund whose candidates arrived last. */
  orders: RefundCandidateOrder[];
  /** Some request failed since the flow began, whatever succeeded after it. */
  error: boolean;
  finalised: boolean;
}
