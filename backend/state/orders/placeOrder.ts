import type { Store } from '../../shop/stores';
import type { Consumer } from '../consumers';
import { dateFromNow } from '../dates';
import { splitEvenly } from '../money';
import { spendBestCoupon } from '../rewards/promoWallet';
import { addOrder, settle, type Order } from './orders';
import { paymentDatesOf } from './payDay';
import { newInstalments, newOrder } from './seeds/newOrder';

/** An order with its first part paid today. The best of the consumer's promotions comes off it. */
export const placeOrder = (
  consumer: Consumer,
  store: Store,
  cents: number,
  fields: Partial<Order>,
  split = splitEvenly,
) =>
  addOrder(consumer, id => {
    const dates = paymentDatesOf(consumer);
    const isInStore = fields.channel === 'IN_STORE_CARD';
    const promo = spendBestCoupon(consumer, { store, cents, isInStore });
    const instalments = newInstalments(consumer, id, cents - promo, dateFromNow(0), split);
    instalments.forEach((instalment, index) => (instalment.dueDate = dates[index]));
    const order = newOrder(consumer, id, store, { ...fields, promo, instalments });
    settle([{ instalment: instalments[0], amount: instalments[0].amount }], order.payment);
    return order;
  });
