import type { Consumer } from '../../consumers';
import type { Order } from '../ledger';

export interface Seed {
  daysAgo: number;
  /** The price. */
  cents: number;
  shop: string;
  fields?: Partial<Order>;
  plan?: { months: number; annualRate: number; downPayment: number; hasRateChanged?: boolean };
  isDeferred?: boolean;
  /** Days by which each instalment was moved. */
  moved?: number[];
  /** Days until the last instalment is due, be it the third or the fourth. */
  endsIn?: number;
  /** The second instalment is late: it still is, or was paid with its fee. */
  late?: 'unpaid' | 'paid';
  refund?: { daysAgo: number; cents: number };
  paidWith?: 'bank' | 'tindle' | 'wallet';
  isAbroad?: boolean;
}

const IN_STORE: Partial<Order> = { channel: 'IN_STORE_CARD', source: 'POS_CARD' };
const SINGLE_USE: Partial<Order> = { source: 'SINGLE_USE_CARD' };

/** One order of each kind, oldest first. Whatever fell due by today is paid, unless `late` says otherwise. */
export const KINDS = {
  paidOff: { daysAgo: 118, cents: 15_600, shop: 'Harbour Tailors' },
  refunded: {
    daysAgo: 109,
    cents: 9900,
    shop: 'Stride Yard',
    refund: { daysAgo: 60, cents: 9900 },
  },
  monthlyPlan: {
    daysAgo: 100,
    cents: 129_900,
    shop: 'Loop Cycles',
    plan: { months: 12, annualRate: 9.99, downPayment: 12_990 },
  },
  partlyRefunded: {
    daysAgo: 75,
    cents: 13_980,
    shop: 'Velvet Row',
    refund: { daysAgo: 26, cents: 4995 },
  },
  inStorePaidOff: { daysAgo: 68, cents: 7245, shop: 'Northside Grocer', fields: IN_STORE },
  lateFeePaid: { daysAgo: 60, cents: 8450, shop: 'Little Acorns', late: 'paid' },
  autopayOff: {
    daysAgo: 50,
    cents: 54_900,
    shop: 'Quiet Room Audio',
    plan: { months: 6, annualRate: 14.99, downPayment: 0, hasRateChanged: true },
    fields: { isAutopayOff: true },
  },
  lastPayment: {
    daysAgo: 37,
    cents: 11_236,
    shop: 'Northside Grocer',
    fields: IN_STORE,
    endsIn: 5,
  },
  reduced: {
    daysAgo: 25,
    cents: 18_000,
    shop: 'Trail & Tarn',
    refund: { daysAgo: 6, cents: 5950 },
  },
  overdue: { daysAgo: 24, cents: 10_000, shop: 'Copper Kettle Co', late: 'unpaid' },
  twoOnOneDay: { daysAgo: 22, cents: 12_030, shop: 'Sunday Linen', moved: [0, 14] },
  moneyApp: { daysAgo: 19, cents: 8600, shop: 'Saffron Table', fields: { channel: 'MONEY' } },
  singleUseCard: { daysAgo: 16, cents: 9960, shop: 'Volt Corner', fields: SINGLE_USE },
  returning: {
    daysAgo: 13,
    cents: 7800,
    shop: 'Tidewater Swim',
    moved: [0, 14],
    fields: { isReturning: true },
  },
  bankPending: { daysAgo: 12, cents: 14_200, shop: 'Hollow Pine', paidWith: 'bank' },
  inStore: { daysAgo: 9, cents: 6437, shop: 'Blue Door Books', fields: IN_STORE },
  tindlePay: { daysAgo: 7, cents: 5400, shop: 'The Paper Boat', paidWith: 'tindle' },
  abroad: { daysAgo: 6, cents: 16_875, shop: 'Pixel Pantry', paidWith: 'wallet', isAbroad: true },
  deferred: {
    daysAgo: 5,
    cents: 13_999,
    shop: 'Stride Yard',
    isDeferred: true,
    fields: { isPreorder: true },
  },
  promo: {
    daysAgo: 3,
    cents: 7350,
    shop: 'Glow Counter',
    fields: { promo: 1000, donation: 100, hasGiftCard: true },
  },
  plain: { daysAgo: 2, cents: 12_000, shop: 'Fern & Thread' },
  singleUsePending: { daysAgo: 0, cents: 8995, shop: 'Ivory Lane', fields: SINGLE_USE },
} satisfies Record<string, Seed>;

export type OrderKind = keyof typeof KINDS;

/** Below it lies the history. */
const FIRST_OF_THE_KINDS = 901;

export const seededOrderId = ({ number }: Pick<Consumer, 'number'>, kind: OrderKind) =>
  number * 1000 + FIRST_OF_THE_KINDS + Object.keys(KINDS).indexOf(kind);
