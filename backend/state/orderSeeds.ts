import type { Consumer } from './consumers';
import { addDays, dateFromNow } from './dates';
import { splitEvenly } from './money';
import type { Instalment, Order, OrderPayment } from './orders';
import { cardPayment } from './payWith';
import { products } from './products';
import { stores, type Store } from './stores';
import { walletOf } from './wallet';

const NUMBER_OF_PAYMENTS = 4;
const DAYS_BETWEEN_PAYMENTS = 14;
const MONTHS_OF_A_PLAN = 6;
const DAYS_OF_A_MONTH = 30;

interface Seed {
  daysAgo: number;
  cents: number;
  store: number;
  channel?: Order['channel'];
  source?: Order['source'];
  paymentType?: Order['paymentType'];
  /** Its last payments were given back before they were due. */
  refundedPayments?: number;
}

/** Oldest first. Whatever is due by today is paid; six weeks after its day a pay-in-four order is done. */
const SEEDS: Seed[] = [
  { daysAgo: 401, cents: 8800, store: 3 },
  { daysAgo: 330, cents: 12_000, store: 9 },
  { daysAgo: 290, cents: 6400, store: 4 },
  { daysAgo: 240, cents: 23_999, store: 5 },
  { daysAgo: 205, cents: 4150, store: 17 },
  { daysAgo: 180, cents: 9900, store: 2, refundedPayments: 1 },
  { daysAgo: 133, cents: 15_600, store: 7 },
  { daysAgo: 88, cents: 7245, store: 16, channel: 'IN_STORE_CARD', source: 'POS_CARD' },
  { daysAgo: 57, cents: 11_980, store: 0 },
  { daysAgo: 37, cents: 18_000, store: 8 },
  { daysAgo: 20, cents: 9960, store: 11, source: 'SINGLE_USE_CARD' },
  { daysAgo: 9, cents: 6437, store: 18, channel: 'IN_STORE_CARD', source: 'POS_CARD' },
  { daysAgo: 2, cents: 12_000, store: 0 },
];

const MONTHLY_PLAN: Seed = { daysAgo: 45, cents: 60_000, store: 12, paymentType: 'PCL' };

/** Its second payment is three days late. */
const LATE: Seed = { daysAgo: 17, cents: 10_000, store: 3 };

const paymentWith = (consumer: Consumer): OrderPayment => {
  const [card] = walletOf(consumer).cards;
  return card ? cardPayment(card) : { method: 'CREDIT_CARD' };
};

const itemsOf = (store: Store): Order['items'] => {
  const names = products.filter(product => product.store === store).map(({ name }) => name);
  return (names.length > 0 ? names.slice(0, 2) : ['In-store purchase']).map((name, index) => ({
    id: index + 1,
    name,
    quantity: 1,
  }));
};

export const newInstalments = (
  orderId: number,
  cents: number,
  firstDueDate: string,
  count = NUMBER_OF_PAYMENTS,
  interval = DAYS_BETWEEN_PAYMENTS,
): Instalment[] =>
  splitEvenly(cents, count).map((amount, index) => ({
    id: orderId * 10 + index + 1,
    dueDate: addDays(firstDueDate, index * interval),
    amount,
    paid: 0,
    pending: 0,
    refunded: 0,
    events: [],
  }));

export const newOrder = (
  consumer: Consumer,
  id: number,
  store: Store,
  fields: Pick<Order, 'instalments'> & Partial<Order>,
): Order => ({
  id,
  orderDate: dateFromNow(0),
  store,
  channel: 'ONLINE',
  source: 'MERCHANT',
  paymentType: 'PBI',
  items: itemsOf(store),
  payment: paymentWith(consumer),
  isAutopayOff: false,
  isReturning: false,
  ...fields,
});

const payWhatWasDue = (instalments: Instalment[], description: string) => {
  for (const instalment of instalments) {
    if (instalment.dueDate > dateFromNow(0)) continue;
    instalment.paid = instalment.amount;
    instalment.events.push({
      type: 'CARD_INSTALMENT_PAYMENT',
      created: `${instalment.dueDate}T08:00:00.000Z`,
      amount: instalment.amount,
      description,
    });
  }
};

const refundLast = (instalments: Instalment[], count: number) => {
  for (const instalment of instalments.slice(instalments.length - count)) {
    instalment.refunded = instalment.paid;
    instalment.events.push({
      type: 'INSTALMENT_REFUND',
      created: `${instalment.dueDate}T10:00:00.000Z`,
      amount: instalment.amount,
      description: 'Refund',
    });
  }
};

const seeded = (consumer: Consumer, id: number, seed: Seed): Order => {
  const orderDate = dateFromNow(-seed.daysAgo);
  const isMonthly = seed.paymentType === 'PCL';
  const instalments = isMonthly
    ? newInstalments(id, seed.cents, addDays(orderDate, 30), MONTHS_OF_A_PLAN, DAYS_OF_A_MONTH)
    : newInstalments(id, seed.cents, orderDate);
  const payment = paymentWith(consumer);
  payWhatWasDue(
    seed === LATE ? instalments.slice(0, 1) : instalments,
    `Card ${payment.maskedPan ?? ''}`,
  );
  refundLast(instalments, seed.refundedPayments ?? 0);
  const { channel = 'ONLINE', source = 'MERCHANT', paymentType = 'PBI' } = seed;
  return newOrder(consumer, id, stores[seed.store], {
    orderDate,
    channel,
    source,
    paymentType,
    payment,
    instalments,
    isAutopayOff: isMonthly && consumer.behaviour === 'late-payment',
  });
};

export const seedOrders = (consumer: Consumer): Order[] => {
  if (!consumer.hasHistory) return [];
  const seeds = [
    ...SEEDS,
    ...(consumer.countryCode === 'US' ? [MONTHLY_PLAN] : []),
    ...(consumer.behaviour === 'late-payment' ? [LATE] : []),
  ];
  return seeds
    .toSorted((one, other) => other.daysAgo - one.daysAgo)
    .map((seed, index) => seeded(consumer, consumer.number * 1000 + index + 1, seed))
    .toReversed();
};
