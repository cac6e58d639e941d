import { ApiError } from '../../errors';
import { cashbackOfferOf } from '../../records/cashbackOffers';
import type { Store } from '../../shop/stores';
import type { Consumer } from '../consumers';
import { perConsumer } from '../perConsumer';
import { addCashbackCoupon } from './promoWallet';

interface Account {
  status: 'NOT_ENROLLED' | 'ENROLLED' | 'ENROLLED_PENDING' | 'OPTED_OUT';
  balance: number;
  lifetime: number;
  /** Ids of stores whose offer the consumer has activated. */
  activated: Set<number>;
  /** By order. */
  earned: Map<number, { storeId: number; cents: number }>;
}

/** What earnings buy, in cents. */
export const CAMPAIGNS = [1000, 2000, 5000];

export const cashbackOf = perConsumer(({ hasHistory, cashback }): Account => {
  const hasJoined = hasHistory && (!cashback || cashback === 'refused');
  return {
    status: hasJoined ? 'ENROLLED' : 'NOT_ENROLLED',
    balance: hasJoined ? 2540 : 0,
    lifetime: hasJoined ? 8540 : 0,
    activated: new Set(),
    earned: new Map(),
  };
});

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

/** A purchase with the card in a shop. The offer counts whether or not it was activated before. */
export const earnCashback = (consumer: Consumer, store: Store, orderId: number, paid: number) => {
  const held = cashbackOf(consumer);
  const offer = cashbackOfferOf(store);
  const uses = [...held.earned.values()].filter(({ storeId }) => storeId === store.id).length;
  const counts =
    held.status.startsWith('ENROLLED') &&
    paid >= offer.minimumSpend &&
    (!offer.maximumSpend || paid <= offer.maximumSpend) &&
    (!offer.visits || uses < offer.visits);
  if (!counts) return;
  const cents = Math.min(Math.round((paid * offer.percent) / 100), offer.maximumReward);
  held.earned.set(orderId, { storeId: store.id, cents });
  held.balance += cents;
  held.lifetime += cents;
};

/** What a purchase had earned goes with it, as far as it is still there. */
export const takeBackCashback = (consumer: Consumer, orderId: number) => {
  const held = cashbackOf(consumer);
  const cents = held.earned.get(orderId)?.cents ?? 0;
  held.earned.delete(orderId);
  held.balance = Math.max(held.balance - cents, 0);
  held.lifetime -= cents;
};

export const redeemCashback = (consumer: Consumer, price: number) => {
  const held = cashbackOf(consumer);
  if (consumer.cashback === 'refused') throw new ApiError(409, 'conflict');
  if (price > held.balance) throw new ApiError(412, 'precondition_failed');
  held.balance -= price;
  addCashbackCoupon(consumer, price);
};
