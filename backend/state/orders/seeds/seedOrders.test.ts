import { toCents } from '#/core/i18n/cents';
import type { MoneyText } from '#/core/i18n/money';
import type { OrderAnswer } from '#/features/paying/orders/answers';
import { orderRecord, scheduleRecord } from '../../../records/orders';
import { findByEmail } from '../../consumers';
import { findOrder, isOverdue, orderOwed, ordersOf, settle, spread } from '../orders';
import { type OrderKind, seededOrderId } from './kinds';

const consumerNamed = (name: string) => findByEmail(`${name}@mail.test`)!;

const cents = (...amounts: (MoneyText | undefined)[]) =>
  amounts.reduce((sum, money) => sum + toCents(money?.amount ?? 0), 0);

test.each([
  ['olivia', 'AUD'],
  ['aroha', 'NZD'],
  ['jordan', 'USD'],
  ['margot', 'CAD'],
  ['emma', 'GBP'],
  ['camille', 'EUR'],
  ['giulia', 'EUR'],
  ['lucia', 'EUR'],
  ['late', 'USD'],
])('the orders of %s add up to the cent, in %s', (name, currency) => {
  const consumer = consumerNamed(name);
  for (const order of ordersOf(consumer)) {
    const { orderAmount, orderSummary, loan } = orderRecord(consumer, order, '');
    const totals = orderSummary!;
    const schedules = order.instalments.map(held => scheduleRecord(consumer, order, held));
    const lateFees = order.instalments.reduce((sum, { lateFee }) => sum + lateFee, 0);
    const interest = cents(loan?.totalInterest);

    expect(orderAmount.currency).toBe(currency);
    expect(cents(...schedules.map(({ originalAmount }) => originalAmount))).toBe(
      cents(
        orderAmount,
        totals.donation?.amount,
        ...schedules.map(({ summary }) => summary.orderFee),
      ) -
        cents(totals.totalPromoDiscountAmount) +
        interest,
    );
    expect(cents(...schedules.map(({ summary }) => summary.owed))).toBe(cents(totals.owed));
    expect(cents(totals.owed, totals.paid)).toBe(
      cents(totals.orderAmountAfterRefund) + interest + lateFees,
    );
  }
});

test.each([
  ['jordan', 1],
  ['camille', 1],
  ['late', 2],
  ['ontime', 0],
  ['many', 0],
])('%s has %i overdue, and ids that fall with the dates', (name, overdue) => {
  const orders = ordersOf(consumerNamed(name));
  expect(orders.flatMap(({ instalments }) => instalments).filter(isOverdue)).toHaveLength(overdue);
  expect(orders.toSorted((one, other) => other.id - one.id)).toEqual(orders);
  const dates = orders.map(({ orderDate }) => orderDate);
  expect(dates.toSorted().toReversed()).toEqual(dates);
});

test.each([
  ['emma', 4],
  ['camille', 3],
  ['giulia', 3],
  ['lucia', 3],
])('%s pays in %i, and one order waits for the last of them', (name, count) => {
  const consumer = consumerNamed(name);
  const { instalments } = findOrder(consumer, seededOrderId(consumer, 'lastPayment'));
  expect(instalments).toHaveLength(count);
  expect(instalments.findIndex(({ paid }) => paid === 0)).toBe(count - 1);
});

test.each<[OrderKind, Partial<OrderAnswer>]>([
  ['plain', { canBeDisputed: true, orderItems: [expect.anything(), expect.anything()] }],
  ['inStore', { canBeDisputed: false, orderItems: undefined }],
  ['autopayOff', { autopayDisabled: true }],
])('the %s order offers what it can: %j', (kind, fields) => {
  const ontime = consumerNamed('ontime');
  const order = findOrder(ontime, seededOrderId(ontime, kind));
  expect(orderRecord(ontime, order, '')).toMatchObject(fields);
  settle(spread(order, orderOwed(order)), order.payment);
  expect(orderRecord(ontime, order, '').autopayDisabled).toBe(false);
});

test.each<[OrderKind, 'owed' | 'refundedInstallment' | 'payable', string[]]>([
  ['reduced', 'owed', ['0.00', '0.00', '30.50', '0.00']],
  ['partlyRefunded', 'refundedInstallment', ['0.00', '0.00', '15.00', '34.95']],
  ['overdue', 'payable', ['0.00', '33.00', '25.00', '25.00']],
  ['bankPending', 'payable', ['0.00', '0.00', '35.50', '35.50']],
])('the %s order: %s', (kind, field, amounts) => {
  const jordan = consumerNamed('jordan');
  const order = findOrder(jordan, seededOrderId(jordan, kind));
  const schedules = order.instalments.map(held => scheduleRecord(jordan, order, held));
  expect(schedules.map(({ summary }) => summary[field]?.amount)).toEqual(amounts);
});
