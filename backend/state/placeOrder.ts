import type { Store } from '../shop/stores';
import type { Consumer } from './consumers';
import { dateFromNow } from './dates';
import { splitEvenly } from './money';
import { addOrder, settle, type Order } from './orders';
import { newInstalments, newOrder } from './orderSeeds/newOrder';
import { paymentDatesOf } from './payDay';

/** An order with its first part paid today. */
export const placeOrder = (
  consumer: Consumer,
  store: Store,
  cents: number,
  fields: Partial<Order>,
  split = splitEvenly,
) =>
  addOrder(consumer, id => {
    const dates = paymentDatesOf(consumer);
    const instalments = newInstalments(consumer, id, cents, dateFromNow(0), split);
    instalments.forEach((instalment, index) => (instalment.dueDate = dates[index]));
    const order = newOrder(consumer, id, store, { ...fields, instalments });
    settle([{ instalment: instalments[0], amount: instalments[0].amount }], order.payment);
    return order;
  });
