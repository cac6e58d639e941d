import { countPayments, takePayment } from '../../carbonOffset/contributions';
import { findStore, stores } from '../../shop/stores';
import { findByEmail, resetConsumers } from '../consumers';
import { type Order, orderOwed, refundAll, settle, spread } from '../orders/orders';
import { payDayOf } from '../orders/payDay';
import { placeOrder } from '../orders/placeOrder';
import { walletPayment } from '../paying/payWith';
import { cashbackOf, findCashbackOffer, joinCashback } from './cashback';
import { claim, joinLoyalty, loyaltyOf, pointsOfOrder } from './loyalty';
import { confirm, membershipOf, openBilling, takeFirstFee } from './membership';
import { couponsOf } from './promoWallet';

const ONLINE = { payment: walletPayment() };
const IN_STORE = { ...ONLINE, channel: 'IN_STORE_CARD', source: 'POS_CARD' } as const;
const FERN = findStore(20_001)!;
const GROCER = findStore(20_017)!;

const person = (name: string) => findByEmail(`${name}@mail.test`)!;

beforeEach(resetConsumers);
afterEach(() => jest.useRealTimers());

test('joining brings a discount on the first purchase, once', () => {
  const newcomer = person('first');
  joinLoyalty(newcomer);
  expect(placeOrder(newcomer, GROCER, 6000, ONLINE).promo).toBe(500);
  loyaltyOf(newcomer).isEnrolled = false;
  joinLoyalty(newcomer);
  expect(couponsOf(newcomer)).toEqual([]);
});

test('what a newcomer does brings its points, each once', () => {
  const newcomer = person('first');
  const points = () => loyaltyOf(newcomer).points;
  expect(points()).toBe(0);
  joinLoyalty(newcomer);
  expect(points()).toBe(5);
  placeOrder(newcomer, FERN, 6000, ONLINE);
  expect(points()).toBe(15);
  placeOrder(newcomer, GROCER, 6000, IN_STORE);
  expect(points()).toBe(95);
  takePayment(newcomer, 'a', 200);
  countPayments(newcomer);
  expect([points(), points()]).toEqual([105, 105]);
});

test.each<[string, (order: Order) => void]>([
  ['refunded', order => refundAll(order)],
  ['paid off', order => settle(spread(order, orderOwed(order)), order.payment)],
])('an order promises points until it is %s', (_how, end) => {
  const order = placeOrder(person('first'), GROCER, 6000, ONLINE);
  expect(pointsOfOrder(order)).toBe(40);
  end(order);
  expect(pointsOfOrder(order)).toBe(0);
});

test('who pays nothing up front begins two weeks later', () => {
  jest.useFakeTimers({ now: new Date('2026-03-02T12:00') });
  const member = person('many');
  /** The days on which an order is paid, and how many of them are past. */
  const buy = () => {
    const { instalments } = placeOrder(member, GROCER, 6000, ONLINE);
    const paid = instalments.filter(({ events }) => events.length > 0).length;
    return [paid, ...instalments.map(({ dueDate }) => dueDate)];
  };
  expect(buy()).toEqual([1, '2026-03-02', '2026-03-16', '2026-03-30', '2026-04-13']);
  loyaltyOf(member).hasNothingUpFront = true;
  expect(buy()).toEqual([0, '2026-03-16', '2026-03-30', '2026-04-13', '2026-04-27']);
});

test('a first purchase brings the pay day and the membership, which is paid each month until it ends', () => {
  jest.useFakeTimers({ now: new Date('2026-01-31T12:00') });
  const newcomer = person('first');
  expect([membershipOf(newcomer).status, payDayOf(newcomer).isEligible]).toEqual([
    'ineligible',
    false,
  ]);
  placeOrder(newcomer, FERN, 6000, ONLINE);
  expect([membershipOf(newcomer).status, payDayOf(newcomer).isEligible]).toEqual([
    'inactive',
    true,
  ]);

  takeFirstFee(openBilling(newcomer), 'paid');
  confirm(newcomer);
  jest.setSystemTime(new Date('2026-03-05T12:00'));
  const held = membershipOf(newcomer);
  expect(held.invoices.map(({ paidOn }) => paidOn)).toEqual(['2026-02-28', '2026-01-31']);
  held.status = 'pending_cancellation';
  jest.setSystemTime(new Date('2026-04-05T12:00'));
  expect(membershipOf(newcomer).status).toBe('user_cancelled');
});

test('a claimed offer runs out, and one left alone begins again', () => {
  jest.useFakeTimers({ now: new Date('2026-03-01T12:00') });
  const newcomer = person('first');
  claim(newcomer, [loyaltyOf(newcomer).offers[0]]);
  jest.setSystemTime(new Date('2026-06-01T12:00'));
  const [claimed, ...others] = loyaltyOf(newcomer).offers;
  expect(claimed.status).toBe('EXPIRED');
  expect(others.every(({ endDate }) => endDate > '2026-06-02')).toBe(true);
});

test('an in-store offer pays as often as it says, and one for members pays nobody else', () => {
  const shopper = person('cashback');
  joinCashback(shopper);
  for (const earned of [1200, 1200]) {
    placeOrder(shopper, FERN, 6000, IN_STORE);
    expect(cashbackOf(shopper).balance).toBe(earned);
  }
  expect(findCashbackOffer(shopper, FERN)).toBeUndefined();

  const seesExclusive = (name: string) =>
    stores.some(store => findCashbackOffer(person(name), store)?.isMembershipExclusive);
  expect(['member', 'cashback', 'till-ca'].map(seesExclusive)).toEqual([true, false, false]);
});
