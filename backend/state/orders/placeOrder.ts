import type { Store } from '../../shop/stores';
import type { Consumer } from '../consumers';
import { dateFromNow } from '../dates';
import { splitEvenly } from '../money';
import { paymentForPurchase } from '../paying/addCard';
import { earnCashback } from '../rewards/cashback';
import { findBestDiscount } from '../rewards/discounts';
import { earnPoints, pointsFor } from '../rewards/loyalty';
import { addOrder, book, type Order } from './orders';
import { paymentDatesOf } from './payDay';
import { newInstalments, newOrder } from './seeds/newOrder';
import { sendParcel } from './shipments';

/**
 * An order with what is due today paid. The consumer's best discount comes off it.
 * Every purchase comes through here, online or in a store: what it sets off follows at the end.
 */
export const placeOrder = (
  consumer: Consumer,
  store: Store,
  cents: number,
  fields: Partial<Order>,
  split = splitEvenly,
) => {
  const payment = fields.payment ?? paymentForPurchase(consumer);
  const order = addOrder(consumer, id => {
    const dates = paymentDatesOf(consumer);
    const isInStore = fields.channel === 'IN_STORE_CARD';
    const discount = findBestDiscount(consumer, { store, cents, isInStore });
    discount?.spend();
    const promo = discount?.cents ?? 0;
    const instalments = newInstalments(consumer, id, cents - promo, dateFromNow(0), split);
    instalments.forEach((instalment, index) => (instalment.dueDate = dates[index]));
    return newOrder(consumer, id, store, { ...fields, promo, payment, instalments });
  });
  const payments = order.instalments
    .filter(({ dueDate }) => dueDate === dateFromNow(0))
    .map(instalment => ({ instalment, amount: instalment.amount }));
  earnPoints(consumer, pointsFor(order, payments));
  // From a bank too: while it was on its way, it would be overdue from the next day on.
  for (const payment of payments) book(payment, order.payment, order.placedAt);
  earnCashback(consumer, order);
  sendParcel(consumer, order);
  return order;
};
