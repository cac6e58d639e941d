import type { Consumer } from '../state/consumers';
import { ordersOf, totalOf } from '../state/orders/orders';
import { perConsumer } from '../state/perConsumer';

/** What it takes to offset an order, as a share of its price. */
const FOOTPRINT_SHARE = 0.004;

/** What the partner has taken, by checkout. It counts once the app has had the service look for it. */
const contributionsOf = perConsumer(() => new Map<string, { cents: number; isCounted: boolean }>());

/** A page that is sent twice pays once. */
export const takePayment = (consumer: Consumer, checkoutId: string, cents: number) => {
  const held = contributionsOf(consumer);
  if (!held.has(checkoutId)) held.set(checkoutId, { cents, isCounted: false });
};

export const countPayments = (consumer: Consumer) => {
  for (const contribution of contributionsOf(consumer).values()) contribution.isCounted = true;
};

export const statusOf = (consumer: Consumer) => {
  const spent = ordersOf(consumer).reduce((sum, order) => sum + totalOf(order), 0);
  const contributed = [...contributionsOf(consumer).values()]
    .filter(({ isCounted }) => isCounted)
    .reduce((sum, { cents }) => sum + cents, 0);
  return {
    carbonFootprint: Math.max(Math.round(spent * FOOTPRINT_SHARE) - contributed, 0) / 100,
    totalContribution: contributed / 100,
    totalUserContribution: contributed / 100,
  };
};
