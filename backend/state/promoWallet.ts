import { findStore, type Store } from '../shop/stores';
import type { Wording } from '../shop/wording';
import type { Consumer } from './consumers';
import { perConsumer } from './perConsumer';

type Channel = 'ONLINE' | 'IN_STORE';

export interface Coupon {
  /** In whole units of the consumer's currency, or a percentage. */
  discount: number;
  isPercentage?: boolean;
  minimumOrder: number;
  /** Both, unless it is for one alone. */
  channels: Channel[];
  /** It is for no other. */
  store?: Store;
  /** In seconds, as the service counts them. */
  startTime: number;
  endTime: number;
  terms?: Wording;
  /** Redeemed from cashback. */
  isCashback?: boolean;
  /** Given by the loyalty program. */
  isLoyalty?: boolean;
}

const DAY = 86_400;
const CASHBACK_DAYS = 91;

const inDays = (days: number) => Math.floor(Date.now() / 1000) + days * DAY;

const newCoupon = ({
  days = 30,
  ...fields
}: Partial<Coupon> & Pick<Coupon, 'discount' | 'minimumOrder'> & { days?: number }): Coupon => ({
  channels: ['ONLINE', 'IN_STORE'],
  startTime: inDays(Math.min(days, 0) - 3),
  endTime: inDays(days),
  ...fields,
});

const seedCoupons = () => [
  newCoupon({ discount: 10, minimumOrder: 50, days: 27 }),
  newCoupon({
    discount: 15,
    isPercentage: true,
    minimumOrder: 60,
    channels: ['ONLINE'],
    store: findStore(20_001),
    days: 12,
  }),
  // The app leaves out what is over.
  newCoupon({ discount: 5, minimumOrder: 25, days: -2 }),
];

/** One of each kind. */
const manyCoupons = () => [
  ...seedCoupons(),
  newCoupon({ discount: 5, minimumOrder: 25, channels: ['IN_STORE'], isLoyalty: true, days: 6 }),
  newCoupon({ discount: 20, minimumOrder: 21, isCashback: true, days: 60 }),
  newCoupon({ discount: 20, minimumOrder: 100, store: findStore(20_007), days: 40 }),
];

const couponsByConsumer = perConsumer(({ hasHistory, behaviour }) => ({
  coupons: behaviour === 'long-history' ? manyCoupons() : hasHistory ? seedCoupons() : [],
}));

export const couponsOf = (consumer: Consumer) => couponsByConsumer(consumer).coupons;

export const addCoupon = (consumer: Consumer, fields: Parameters<typeof newCoupon>[0]) => {
  const coupon = newCoupon(fields);
  couponsOf(consumer).push(coupon);
  return coupon;
};

/** What earnings are redeemed for. */
export const addCashbackCoupon = (consumer: Consumer, cents: number) => {
  const discount = cents / 100;
  const days = CASHBACK_DAYS;
  return addCoupon(consumer, { discount, minimumOrder: discount + 1, isCashback: true, days });
};
