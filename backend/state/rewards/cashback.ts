import { ApiError } from '../../errors';
import { cashbackOfferOf } from '../../records/cashbackOffers';
import type { Store } from '../../shop/stores';
import type { Consumer } from '../consumers';
import { keptOf, type Order, ordersOf, priceOf } from '../orders/orders';
import { perConsumer } from '../perConsumer';
import { isMember } from './membership';
import { addCashbackCoupon } from './promoWallet';

interface Account {
  status: 'NOT_ENROLLED' | 'ENROLLED' | 'ENROLLED_PENDING' | 'OPTED_OUT';
  balance: number;
  lifetime: number;
  /** Ids of stores whose offer the consumer has activated. */
  activated: Set<number>;
  /** In cents, by order. */
  earned: Map<Order, number>;
}

/** What earnings buy, in cents. */
export const CAMPAIGNS = [1000, 2000, 5000];

const heldBy = perConsumer(({ hasHistory, cashback }): Account => {
  const hasJoined = hasHistory && (!cashback || cashback === 'refused');
  return {
    status: hasJoined ? 'ENROLLED' : 'NOT_ENROLLED',
    balance: hasJoined ? 2540 : 0,
    lifetime: hasJoined ? 8540 : 0,
    activated: new Set(),
    earned: new Map(),
  };
});

/** What a purchase has earned goes back with it, as far as it is still there. */
export const cashbackOf = (consumer: Consumer) => {
  const held = heldBy(consumer);
  ordersOf(consumer);
  for (const [order, cents] of held.earned) {
    if (keptOf(order) > 0) continue;
    held.earned.delete(order);
    held.balance = Math.max(held.balance - cents, 0);
    held.lifetime -= cents;
  }
  return held;
};

/** In Australia the offers are ready at once. */
export const joinCashback = (consumer: Consumer) => {
  const held = cashbackOf(consumer);
  if (held.status === 'ENROLLED') return;
  held.status = consumer.countryCode === 'AU' ? 'ENROLLED' : 'ENROLLED_PENDING';
};

/** What wasn't redeemed is lost. */
export const leaveCashback = (consumer: Consumer) => {
  const held = cashbackOf(consumer);
  // Never "NOT_ENROLLED": the next visit of the card tab would join again.
  held.status = 'OPTED_OUT';
  held.balance = 0;
  held.activated.clear();
};

/** Absent where the consumer can't earn: it is for members alone, or used up. */
export const findCashbackOffer = (consumer: Consumer, store: Store) => {
  const offer = cashbackOfferOf(store);
  const uses = [...cashbackOf(consumer).earned.keys()].filter(order => order.store === store);
  const isOpen = !offer.isMembershipExclusive || isMember(consumer);
  const isLeft = !offer.visits || uses.length < offer.visits;
  return store.hasLocations && isOpen && isLeft ? offer : undefined;
};

/** A purchase with the card in a shop does. The offer counts whether or not it was activated before. */
export const earnCashback = (consumer: Consumer, order: Order) => {
  const held = cashbackOf(consumer);
  const { store, source } = order;
  const offer = findCashbackOffer(consumer, store);
  const paid = priceOf(order);
  const counts =
    offer &&
    source === 'POS_CARD' &&
    held.status.startsWith('ENROLLED') &&
    paid >= offer.minimumSpend &&
    (!offer.maximumSpend || paid <= offer.maximumSpend);
  if (!counts) return;
  const cents = Math.min(Math.round((paid * offer.percent) / 100), offer.maximumReward);
  held.earned.set(order, cents);
  held.balance += cents;
  held.lifetime += cents;
};

export const redeemCashback = (consumer: Consumer, price: number) => {
  const held = cashbackOf(consumer);
  if (consumer.cashback === 'refused') throw new ApiError(409, 'conflict');
  if (price > held.balance) throw new ApiError(412, 'precondition_failed');
  held.balance -= price;
  addCashbackCoupon(consumer, price);
};
