import { inboxOf } from '../../families/account/inbox';
import { orderRecord } from '../../records/orders';
import { findStore } from '../../shop/stores';
import { addressesOf } from '../account/addresses';
import { mayBuy, SCAN_TIME, submitScan } from '../account/identities';
import { findByEmail, resetConsumers } from '../consumers';
import { cardPayment, bankPayment } from '../paying/payWith';
import { newCard, preferCard, walletOf } from '../paying/wallet';
import { cashbackOf, joinCashback } from '../rewards/cashback';
import { loyaltyOf } from '../rewards/loyalty';
import { isActive, isOverdue, ordersOf, refundAll, settle } from './orders';
import { placeOrder } from './placeOrder';
import { shipmentsOf } from './shipments';
import { spendable } from './standing';

const START = Date.parse('2026-03-02T15:00:00Z');
const BANK = bankPayment({
  id: 1,
  issuingBank: 'Bayside Bank',
  numberMask: '6789',
  status: 'LINKED',
  preferred: true,
});
const goToDay = (day: number) => jest.setSystemTime(START + day * 86_400_000);

beforeEach(() => {
  resetConsumers();
  jest.useFakeTimers({ now: START });
});
afterEach(() => jest.useRealTimers());

const buy = (cents = 8000) => {
  const consumer = findByEmail('first@mail.test')!;
  const addCard = (truncatedNumber: string) => {
    const card = newCard({ brand: 'VISA', truncatedNumber, expiry: '2031-04-30' });
    walletOf(consumer).cards.push(card);
    preferCard(walletOf(consumer), card);
    return cardPayment(card);
  };
  addCard('1111');
  const order = placeOrder(consumer, findStore(20_001)!, cents, {});
  const titles = () => inboxOf(consumer).map(({ title }) => title);
  return { consumer, order, addCard, titles };
};

test('a purchase is paid part by part, and the inbox tells of each step', () => {
  const { consumer, order, titles } = buy();
  expect(titles()).toEqual(['Your order at Fern & Thread', 'Offers for you']);
  goToDay(12);
  expect(titles()[0]).toBe('Your next payment is due soon');
  goToDay(30);
  ordersOf(consumer);
  expect(order.instalments.map(({ paid }) => paid)).toEqual([2000, 2000, 2000, 0]);
  expect(order.instalments.some(isOverdue)).toBe(false);
  expect(titles().slice(0, 2)).toEqual([
    'We’ve received your payment',
    'Your next payment is due soon',
  ]);
  expect(spendable(consumer)).toBe(60_000 - 2000);
  goToDay(45);
  expect(ordersOf(consumer).some(isActive)).toBe(false);
  // No newcomer any more.
  expect(spendable(consumer)).toBe(400_000);
});

test('the inbox tells of a purchase with nothing up front, and of its refund on the same day', () => {
  loyaltyOf(findByEmail('first@mail.test')!).hasNothingUpFront = true;
  const { order, titles } = buy();
  jest.advanceTimersByTime(1000);
  refundAll(order);
  expect(titles()).toEqual(
    expect.arrayContaining(['Your order at Fern & Thread', 'Your refund from Fern & Thread']),
  );
});

test('a purchase keeps the address that it was sent to, the preferred one of that day', () => {
  const { consumer, order } = buy();
  const addresses = addressesOf(consumer);
  addresses.home = { ...addresses.home, line1: '18 Maple Street' };
  const nan = { id: 1, name: 'Nan', phoneNumber: '', preferred: true, address1: '9 Birch Road' };
  addresses.delivery.push(nan);
  const next = placeOrder(consumer, order.store, 8000, {});
  const records = [order, next].map(bought => orderRecord(consumer, bought, ''));
  expect(records.map(({ shippingAddress }) => shippingAddress?.line1)).toEqual([
    '240 Pine Street',
    '9 Birch Road',
  ]);
});

test('its parcel is on the road, and arrives', () => {
  const { consumer, order } = buy();
  const status = () => shipmentsOf(consumer).map(parcel => [parcel.orderId, parcel.status]);
  expect(status()).toEqual([[String(order.id), 'Pending']]);
  goToDay(2);
  expect(status()).toEqual([[String(order.id), 'In Transit']]);
  goToDay(4);
  expect(status()).toEqual([[String(order.id), 'Delivered']]);
});

test('what was sent back is refunded to the cards that paid, the last payment first', () => {
  const { consumer, order, addCard, titles } = buy();
  order.payment = addCard('4242');
  goToDay(15);
  ordersOf(consumer);
  order.refundedFrom = '2026-03-27';
  // The payments after the refund are never taken, though nobody looks until they are due.
  goToDay(45);
  ordersOf(consumer);
  const refunds = order.instalments
    .flatMap(({ events }) => events)
    .filter(({ type }) => type === 'INSTALMENT_REFUND');
  expect(refunds.map(({ amount, paidWith }) => [amount, paidWith?.truncatedNumber])).toEqual([
    [2000, '1111'],
    [2000, '4242'],
  ]);
  expect(order.instalments.map(({ paid }) => paid)).toEqual([2000, 2000, 0, 0]);
  expect(titles()).toEqual(
    expect.arrayContaining(['Your refund from Fern & Thread', 'Your refund is on its way']),
  );
});

test('a refund gives back what was still on its way from a bank, and takes the cashback', () => {
  const { consumer } = buy();
  joinCashback(consumer);
  const order = placeOrder(consumer, findStore(20_001)!, 8000, { source: 'POS_CARD' });
  expect(cashbackOf(consumer).balance).toBe(1500);
  settle([{ instalment: order.instalments[1], amount: 2000 }], BANK);
  order.refundedFrom = '2026-03-03';
  goToDay(5);
  expect(cashbackOf(consumer).balance).toBe(0);
  expect(order.instalments.map(({ paid, refunded }) => paid - refunded)).toEqual([0, 0, 0, 0]);
  expect(isActive(order)).toBe(false);
});

test('a late fee stays paid when all else goes back', () => {
  const late = ordersOf(findByEmail('emma@mail.test')!).find(({ instalments }) =>
    instalments.some(({ lateFee, paid }) => lateFee > 0 && paid > 0),
  )!;
  refundAll(late);
  expect(late.instalments.map(({ amount, refunded }) => amount - refunded)).toEqual([0, 0, 0, 0]);
});

test('a payment from a bank frees the amount to spend once it has arrived', () => {
  const { consumer, order } = buy();
  const before = spendable(consumer);
  order.isAutopayOff = true;
  settle([{ instalment: order.instalments[1], amount: 2000 }], BANK);
  expect(spendable(consumer)).toBe(before);
  goToDay(3);
  expect(spendable(consumer)).toBe(before + 2000);
});

test('the inbox tells once a scan has shown who somebody is, who may buy from then on', () => {
  const consumer = findByEmail('retry-gb@mail.test')!;
  const standing = () => [mayBuy(consumer), inboxOf(consumer)[0].title];
  expect(() => submitScan(consumer)).toThrow('internal_error');
  submitScan(consumer);
  expect(standing()).toEqual([false, 'Offers for you']);
  jest.advanceTimersByTime(SCAN_TIME);
  expect(standing()).toEqual([true, 'Your ID has been verified']);
});
