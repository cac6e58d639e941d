import { ApiError, notFound } from '../../errors';
import type { Consumer } from '../consumers';
import { addDays, dateFromNow } from '../dates';
import { perConsumer } from '../perConsumer';
import {
  bookArrivals,
  collectDue,
  isActive,
  keptOf,
  on,
  orderOwed,
  owedOf,
  refundAll,
  type Order,
  type Payment,
} from './ledger';
import { seedOrders } from './seeds/seedOrders';

export * from './ledger';

const heldBy = perConsumer(consumer => ({
  orders: seedOrders(consumer),
  asOf: dateFromNow(0),
  /** What was taken as it fell due, until the rewards have counted it. */
  collected: [] as { order: Order; payments: Payment[] }[],
}));

/** A day brings the payments that fall due, and refunds for what was sent back. */
const liveThrough = (today: string, order: Order) => {
  const payments = order.isAutopayOff ? [] : collectDue(order, today);
  bookArrivals(order, today);
  if (order.refundedFrom && order.refundedFrom <= today) refundAll(order, on(today));
  return { order, payments };
};

/** As they stand today. */
export const ordersOf = (consumer: Consumer) => {
  const held = heldBy(consumer);
  while (held.asOf < dateFromNow(0)) {
    held.asOf = addDays(held.asOf, 1);
    const lived = held.orders.map(order => liveThrough(held.asOf, order));
    held.collected.push(...lived.filter(({ payments }) => payments.length > 0));
  }
  return held.orders;
};

/** Each is given once. */
export const takeCollected = (consumer: Consumer) => {
  ordersOf(consumer);
  return heldBy(consumer).collected.splice(0);
};

export const hasBought = (consumer: Consumer) => ordersOf(consumer).length > 0;

/** An order that was paid off makes a newcomer known. One that went back doesn't. */
export const isKnown = (consumer: Consumer) =>
  ordersOf(consumer).some(order => !isActive(order) && keptOf(order) > 0);

export const findOrder = (consumer: Consumer, id: string | number) => {
  const order = ordersOf(consumer).find(held => String(held.id) === String(id));
  if (!order) throw notFound('order');
  return order;
};

export const findInstalment = (consumer: Consumer, id: string | number) => {
  for (const order of ordersOf(consumer)) {
    const instalment = order.instalments.find(held => String(held.id) === String(id));
    if (instalment) return { order, instalment };
  }
  throw notFound('payment schedule');
};

/** Newest first. */
export const addOrder = (consumer: Consumer, build: (id: number) => Order) => {
  const orders = ordersOf(consumer);
  const order = build((orders[0]?.id ?? consumer.number * 1000) + 1);
  orders.unshift(order);
  return order;
};

/** Spreads an amount over what an order still owes, next due first. */
export const spread = (order: Order, amount: number): Payment[] => {
  if (!(amount > 0)) throw new ApiError(422, 'invalid_amount');
  if (amount > orderOwed(order)) throw new ApiError(412, 'precondition_failed');
  let left = amount;
  return order.instalments.flatMap(instalment => {
    const part = Math.min(owedOf(instalment), left);
    left -= part;
    return part > 0 ? [{ instalment, amount: part }] : [];
  });
};
