import { approvedOrder } from '../../records/approvedOrder';
import type { Store } from '../../shop/stores';
import type { Consumer } from '../consumers';
import { moneyOf } from '../money';
import { keptOf, ordersOf, refundAll } from '../orders/orders';
import { placeOrder } from '../orders/placeOrder';
import { sendPush } from '../push';
import {
  activatedOf,
  hasExpired,
  LARGEST_PURCHASE,
  type PreApproval,
  SMALLEST_PURCHASE,
} from './preApprovals';

interface Charge {
  store: Store;
  cents: number;
  /** Declines a charge that would pass. */
  reason?: string;
}

const findObstacle = ({ store, cents, reason }: Charge, preApproval: PreApproval) => {
  if (hasExpired(preApproval)) return 'OPEN_TO_BUY_EXPIRED';
  if (!store.hasLocations) return 'MERCHANT_NOT_SUPPORTED';
  if (cents < SMALLEST_PURCHASE) return 'AMOUNT_LT_MINIMUM';
  if (cents > preApproval.cents) return 'AMOUNT_GT_OTB';
  return cents > LARGEST_PURCHASE ? 'AMOUNT_GT_MERCHANT_MAX' : reason;
};

/** The last part takes the cents that are left, as the checkout's calculator has promised. */
const splitAsCalculator = (cents: number, count: number) =>
  Array.from(
    { length: count },
    (_, index) => Math.floor(cents / count) + (index === count - 1 ? cents % count : 0),
  );

/** The card is tapped. Approved or declined, the pre-approval is over and the consumer's phone is told. */
export const charge = (consumer: Consumer, wanted: Charge) => {
  const preApproval = activatedOf(consumer);
  const reason = preApproval ? findObstacle(wanted, preApproval) : 'OPEN_TO_BUY_NOT_FOUND';
  if (preApproval) preApproval.status = reason ? 'DECLINED' : 'USED';

  if (!preApproval || reason) {
    sendPush(consumer, 'ORDER_DECLINED', {
      reason,
      minimum_order_amount: moneyOf(consumer, SMALLEST_PURCHASE),
      maximum_order_amount: moneyOf(consumer, LARGEST_PURCHASE),
      ...(preApproval && { maximum_otb_amount: moneyOf(consumer, preApproval.cents) }),
    });
    return { reason };
  }

  const order = placeOrder(
    consumer,
    wanted.store,
    wanted.cents,
    {
      channel: 'IN_STORE_CARD',
      source: 'POS_CARD',
      payment: preApproval.payment,
    },
    splitAsCalculator,
  );
  sendPush(consumer, 'ORDER_APPROVED', approvedOrder(consumer, order));
  return { orderId: order.id };
};

/** The newest purchase by card that hasn't been given back. */
export const lastPurchaseOf = (consumer: Consumer) =>
  ordersOf(consumer).find(order => order.source === 'POS_CARD' && keptOf(order) > 0);

export const refundLastPurchase = (consumer: Consumer) => {
  const order = lastPurchaseOf(consumer);
  if (!order) return undefined;
  refundAll(order);
  sendPush(consumer, 'ORDER_UPDATED', { orderId: String(order.id) });
  return order;
};
