import { findStore, type Store } from '../../shop/stores';
import type { Consumer } from '../consumers';
import { perConsumer } from '../perConsumer';
import type { Discount, Purchase } from './discounts';

type Channel = 'ONLINE' | 'IN_STORE';

export interface Coupon {
  /** In whole units of the consumer's currency, or a percentage. */
  discount: number;
  isPercentage?: boolean;
  minimumOrder: number;
  channels: Channel[];
  /** It is for no other. */
  store?: Store;
  /** In seconds, as the service counts them. */
  startTime: number;
  endTime: number;
  /** Redeemed from cashback. */
  isCashback?: boolean;
  /** Given by the loyalty program. */
  isLoyalty?: boolean;
  /** Whoever invited the consumer, and is rewarded once it is spent. */
  advocate?: Consumer;
}

type CouponFields = Partial<Coupon> &
  Pick<Coupon, 'discount' | 'minimumOrder'> & { /** Until it ends. */ days?: number };

/** Where a country's coupons end with the day. */
const ZONES: Partial<Record<string, string>> = {
  AU: 'Australia/Melbourne',
  NZ: 'Pacific/Auckland',
  CA: 'America/Toronto',
  GB: 'Europe/London',
  FR: 'Europe/Paris',
  IT: 'Europe/Rome',
  ES: 'Europe/Madrid',
};

const MINUTE = 60;
const DAY = 86_400;
const CASHBACK_DAYS = 91;
const WELCOME = { discount: 5, minimumOrder: 6, isLoyalty: true, days: 60 };
const REFERRAL = { discount: 10, minimumOrder: 50, days: 90 };

const now = () => Math.floor(Date.now() / 1000);

/** The last minute of that day. */
const endOfDay = (days: number, countryCode: string) => {
  const time = now() + days * DAY;
  const [hour, minute] = new Date(time * 1000)
    .toLocaleTimeString('en-GB', { timeZone: ZONES[countryCode] ?? 'America/Los_Angeles' })
    .split(':')
    .map(Number);
  return time - (time % MINUTE) + ((23 - hour) * 60 + 59 - minute) * MINUTE;
};

const newCoupon = ({ countryCode }: Consumer, { days = 30, ...fields }: CouponFields): Coupon => ({
  channels: ['ONLINE', 'IN_STORE'],
  startTime: now() + (Math.min(days, 0) - 3) * DAY,
  endTime: endOfDay(days, countryCode),
  ...fields,
});

const FEW: CouponFields[] = [
  { discount: 10, minimumOrder: 50, days: 27 },
  {
    discount: 15,
    isPercentage: true,
    minimumOrder: 60,
    channels: ['ONLINE'],
    store: findStore(20_001),
    days: 12,
  },
  // The app leaves out what is over.
  { discount: 5, minimumOrder: 25, days: -2 },
];

/** One of each kind. */
const MANY: CouponFields[] = [
  ...FEW,
  { discount: 5, minimumOrder: 25, channels: ['IN_STORE'], isLoyalty: true, days: 6 },
  { discount: 20, minimumOrder: 21, isCashback: true, days: 60 },
  { discount: 20, minimumOrder: 100, store: findStore(20_007), days: 40 },
];

const IN_STORE: CouponFields = { discount: 10, minimumOrder: 40, channels: ['IN_STORE'] };

const seedFields = ({ hasHistory, behaviour }: Consumer) => {
  if (behaviour === 'in-store-promotion') return [IN_STORE];
  if (behaviour === 'long-history') return MANY;
  // Who is free to spend has none, so that a purchase costs what it says.
  return hasHistory && !behaviour ? FEW : [];
};

const walletOf = perConsumer(consumer => {
  const coupons = seedFields(consumer).map(fields => newCoupon(consumer, fields));
  const assigned = consumer.behaviour === 'in-store-promotion' ? coupons[0] : undefined;
  return { coupons, assigned };
});

export const couponsOf = (consumer: Consumer) => walletOf(consumer).coupons;

/** The one that the app announces, as long as it isn't spent. */
export const assignedCouponOf = (consumer: Consumer) => {
  const { assigned, coupons } = walletOf(consumer);
  return assigned && coupons.includes(assigned) ? assigned : undefined;
};

export const addCoupon = (consumer: Consumer, fields: CouponFields) => {
  couponsOf(consumer).push(newCoupon(consumer, fields));
};

/** What earnings are redeemed for. */
export const addCashbackCoupon = (consumer: Consumer, cents: number) => {
  const discount = cents / 100;
  const days = CASHBACK_DAYS;
  addCoupon(consumer, { discount, minimumOrder: discount + 1, isCashback: true, days });
};

export const addWelcomeCoupon = (consumer: Consumer) => addCoupon(consumer, WELCOME);

export const addReferralCoupon = (friend: Consumer, advocate: Consumer) =>
  addCoupon(friend, { ...REFERRAL, advocate });

const fits = (coupon: Coupon, { store, cents, isInStore }: Purchase) =>
  coupon.startTime <= now() &&
  coupon.endTime > now() &&
  coupon.channels.includes(isInStore ? 'IN_STORE' : 'ONLINE') &&
  (!coupon.store || coupon.store === store) &&
  cents >= coupon.minimumOrder * 100;

export const couponDiscounts = (consumer: Consumer, purchase: Purchase): Discount[] => {
  const coupons = couponsOf(consumer);
  return coupons
    .filter(coupon => fits(coupon, purchase))
    .map(coupon => ({
      cents: Math.round(coupon.discount * (coupon.isPercentage ? purchase.cents / 100 : 100)),
      spend: () => {
        coupons.splice(coupons.indexOf(coupon), 1);
        if (coupon.advocate) addCoupon(coupon.advocate, REFERRAL);
      },
    }));
};
