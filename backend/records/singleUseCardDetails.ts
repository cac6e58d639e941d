import type { Consumer } from '../state/consumers';
import { addDays, dateFromNow } from '../state/dates';
import { moneyOf } from '../state/money';
import { type Order, priceOf } from '../state/orders';

const DAYS_TO_SETTLE = 2;
const DAYS_OF_AUTHORISATION = 7;

/** The shop charges each of two parcels as it leaves. Until the second has, a part of the card is unused. */
export const singleUseCardDetails = (consumer: Consumer, order: Order) => {
  const limit = priceOf(order);
  const firstParcel = Math.round(limit * 0.7);
  const finalized = addDays(order.orderDate, DAYS_TO_SETTLE) <= dateFromNow(0);
  const at = (days: number) => `${addDays(order.orderDate, days)}T10:00:00.000Z`;
  const charge = (cents: number, days: number, state: string) => ({
    amount: moneyOf(consumer, cents),
    cardAcceptorName: order.store.name.toUpperCase(),
    createdTime: at(days),
    state,
  });
  return {
    transactions: finalized
      ? [charge(firstParcel, 0, 'settled'), charge(limit - firstParcel, 1, 'settled')]
      : [charge(limit + 1250, 0, 'declined'), charge(firstParcel, 0, 'pending')],
    card: { type: 'VISA', last4: '1111' },
    limit: moneyOf(consumer, limit),
    usage: moneyOf(consumer, finalized ? limit : firstParcel),
    cardAuthExpiration: at(DAYS_OF_AUTHORISATION),
    finalized,
  };
};
