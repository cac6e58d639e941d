import type { Consumer } from '../state/consumers';
import { moneyOf } from '../state/money';
import { type Order, priceOf } from '../state/orders/orders';

/** The payload of the push message that confirms an in-store purchase. */
export const approvedOrder = (consumer: Consumer, order: Order) => ({
  id: order.id,
  orderId: String(order.id),
  orderAmount: moneyOf(consumer, priceOf(order)),
  merchantName: order.store.name,
  merchantInfo: { name: order.store.name },
  orderItems: order.items,
  paymentSchedules: order.instalments.map(({ dueDate, amount }) => ({
    dueDate,
    paymentAmount: moneyOf(consumer, amount),
  })),
  orderSummary: { totalPromoDiscountAmount: moneyOf(consumer, order.promo ?? 0) },
});
