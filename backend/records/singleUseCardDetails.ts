import type { Consumer } from '../state/consumers';
import { addDays, dateFromNow } from '../state/dates';
import { moneyOf } from '../state/money';
import { type Order, priceOf } from '../state/orders/orders';
import { checkoutsOf } from '../state/shopping/checkouts';

const DAYS_TO_SETTLE = 2;
const DAYS_OF_AUTHORISATION = 7;

type Charge = [cents: number, created: string, state: string];

const timeOf = (order: Order, days: number) => `${addDays(order.orderDate, days)}T10:00:00.000Z`;

/** The shop charges each of two parcels as it leaves. Until the second has, a part of the card is unused. */
const seededCard = (order: Order, finalized: boolean) => {
  const limit = priceOf(order);
  const firstParcel = Math.round(limit * 0.7);
  const charges: Charge[] = finalized
    ? [
        [firstParcel, timeOf(order, 0), 'settled'],
        [limit - firstParcel, timeOf(order, 1), 'settled'],
      ]
    : [
        [limit + 1250, timeOf(order, 0), 'declined'],
        [firstParcel, timeOf(order, 0), 'pending'],
      ];
  return { charges, limit, usage: finalized ? limit : firstParcel, last4: '1111' };
};

const issuedCard = (consumer: Consumer, order: Order, finalized: boolean) => {
  const checkout = checkoutsOf(consumer).find(held => held.order === order);
  if (!checkout?.card) return undefined;
  const accepted = finalized ? 'settled' : 'pending';
  return {
    charges: checkout.charges.map(({ amount, created, isDeclined }): Charge => [
      amount,
      created,
      isDeclined ? 'declined' : accepted,
    ]),
    limit: checkout.amount,
    usage: priceOf(order),
    last4: checkout.card.cardNumber.slice(-4),
  };
};

export const singleUseCardDetails = (consumer: Consumer, order: Order) => {
  const finalized = addDays(order.orderDate, DAYS_TO_SETTLE) <= dateFromNow(0);
  const { charges, limit, usage, last4 } =
    issuedCard(consumer, order, finalized) ?? seededCard(order, finalized);
  return {
    transactions: charges.map(([cents, createdTime, state]) => ({
      amount: moneyOf(consumer, cents),
      cardAcceptorName: order.store.name.toUpperCase(),
      createdTime,
      state,
    })),
    card: { type: 'VISA', last4 },
    limit: moneyOf(consumer, limit),
    usage: moneyOf(consumer, usage),
    cardAuthExpiration: timeOf(order, DAYS_OF_AUTHORISATION),
    finalized,
  };
};
