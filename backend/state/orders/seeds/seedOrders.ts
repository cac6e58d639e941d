import { longStandingStores } from '../../../shop/stores';
import type { Consumer } from '../../consumers';
import type { Order } from '../ledger';
import { KINDS, type OrderKind, type Seed, seededOrderId } from './kinds';
import { orderFromSeed, paymentOfSeed } from './orderFromSeed';

/** The history ends where the oldest of the kinds begins. */
const HISTORY_ENDS = 125;

/** Paid-off orders, oldest first, at every shop in turn. */
const history = (count: number, daysApart: number): Seed[] =>
  Array.from({ length: count }, (_, index) => {
    const shop = longStandingStores[(index * 7) % longStandingStores.length];
    const inStore = shop.inStoreOnly && ({ channel: 'IN_STORE_CARD', source: 'POS_CARD' } as const);
    return {
      daysAgo: HISTORY_ENDS + (count - index) * daysApart,
      cents: 3495 + ((index * 3719) % 16_000),
      shop: shop.name,
      fields: { ...(shop.isSingleUse && { source: 'SINGLE_USE_CARD' }), ...inStore },
    };
  });

/** Who is known for paying late also has an order with a fee, and three monthly plans: refunded, at its last instalment, and overdue. */
const LATE_PAYERS_ORDERS: Record<number, Seed> = {
  897: { daysAgo: 135, cents: 9600, shop: 'Sunday Linen', fields: { fee: 400 } },
  898: {
    daysAgo: 130,
    cents: 72_000,
    shop: 'Trail & Tarn',
    plan: { months: 6, annualRate: 9.99, downPayment: 7200 },
    refund: { daysAgo: 3, cents: 72_000 },
  },
  899: {
    daysAgo: 124,
    cents: 64_900,
    shop: 'Volt Corner',
    plan: { months: 5, annualRate: 12.99, downPayment: 0 },
  },
  900: {
    daysAgo: 119,
    cents: 82_500,
    shop: 'Hollow Pine',
    plan: { months: 6, annualRate: 9.99, downPayment: 0 },
    late: 'unpaid',
  },
};

/** Who has no `behaviour` has an overdue payment, and so has who is known for it. */
const isFor = (consumer: Consumer, { late, paidWith }: Seed) => {
  if (late === 'unpaid') return !consumer.behaviour || consumer.behaviour === 'late-payment';
  if (paidWith === 'tindle' && consumer.behaviour === 'tindle-unused') return false;
  return !paidWith || !!paymentOfSeed(consumer, paidWith);
};

/** The order that the developer menu's sample link names. */
const SAMPLE_ORDER_ID = 263_608_759;

/** Newest first. */
export const seedOrders = (consumer: Consumer): Order[] => {
  if (!consumer.hasHistory) return [];
  const past = consumer.behaviour === 'long-history' ? history(500, 3) : history(25, 17);
  const kinds = (Object.entries(KINDS) as [OrderKind, Seed][]).filter(([, seed]) =>
    isFor(consumer, seed),
  );
  const own = consumer.behaviour === 'late-payment' ? Object.entries(LATE_PAYERS_ORDERS) : [];
  return [
    ...(consumer.behaviour === 'link-samples'
      ? [orderFromSeed(consumer, SAMPLE_ORDER_ID, KINDS.plain)]
      : []),
    ...past.map((seed, index) => orderFromSeed(consumer, consumer.number * 1000 + index + 1, seed)),
    ...own.map(([suffix, seed]) =>
      orderFromSeed(consumer, consumer.number * 1000 + Number(suffix), seed),
    ),
    ...kinds.map(([kind, seed]) => orderFromSeed(consumer, seededOrderId(consumer, kind), seed)),
  ].toReversed();
};
