import { statusOf as carbonStatusOf } from '../../carbonOffset/contributions';
import { challengesIn } from '../../groupChallenges/challenges';
import { rewardOf } from '../../groupChallenges/teams';
import type { Consumer } from '../consumers';
import { dateFromNow } from '../dates';
import { type Order, ordersOf } from '../orders/orders';

export type WayToEarn = 'app' | 'inStore' | 'carbon' | 'newShops' | 'team';

export interface Deed {
  way: WayToEarn;
  /** It counts once. */
  id: string;
  points: number;
}

const NEW_SHOPS_A_MONTH = 2;

/** How many had never been bought from before that month. */
const countNewShops = (orders: Order[], month: string) => {
  const countShops = (some: Order[]) => new Set(some.map(({ store }) => store)).size;
  return countShops(orders) - countShops(orders.filter(({ orderDate }) => orderDate < month));
};

/** What a consumer has done that brings points, beside the payments. */
export const deedsOf = (consumer: Consumer): Deed[] => {
  const orders = ordersOf(consumer);
  const month = dateFromNow(0).slice(0, 7);
  const once = (way: WayToEarn, points: number, isDone: boolean, id: string = way) =>
    isDone ? [{ way, id, points }] : [];
  return [
    ...once('app', 5, true),
    ...once(
      'inStore',
      20,
      orders.some(({ source }) => source === 'POS_CARD'),
    ),
    ...once('carbon', 10, carbonStatusOf(consumer).totalContribution > 0),
    ...once('newShops', 50, countNewShops(orders, month) >= NEW_SHOPS_A_MONTH, month),
    ...challengesIn(consumer.countryCode).flatMap(challenge => {
      const reward = rewardOf(consumer, challenge);
      return once('team', reward, reward > 0, challenge.uuid);
    }),
  ];
};
