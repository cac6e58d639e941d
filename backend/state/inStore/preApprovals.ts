import type { Consumer } from '../consumers';
import { timeFromNow } from '../dates';
import type { OrderPayment } from '../orders/orders';
import { perConsumer } from '../perConsumer';

export interface Summary {
  id: string;
  cents: number;
  expiresAt: string;
  traceId: string;
}

export interface PreApproval extends Omit<Summary, 'traceId'> {
  status: 'ACTIVATED' | 'CANCELLED' | 'DECLINED' | 'USED';
  payment: OrderPayment;
}

/** What an in-store purchase may cost, in cents. */
export const SMALLEST_PURCHASE = 100;
export const LARGEST_PURCHASE = 150_000;

/** The summaries that were given out and not yet used, and the newest pre-approval. */
export const inStoreOf = perConsumer(() => ({
  summaries: [] as Summary[],
  preApproval: null as PreApproval | null,
}));

export const hasExpired = ({ expiresAt }: { expiresAt: string }) => expiresAt <= timeFromNow(0);

/** Expired or not. */
export const activatedOf = (consumer: Consumer) => {
  const { preApproval } = inStoreOf(consumer);
  return preApproval?.status === 'ACTIVATED' ? preApproval : undefined;
};
