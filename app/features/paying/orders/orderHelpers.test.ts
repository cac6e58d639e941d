import { initialiseLocale } from '#/core/i18n/locale';
import { anOrder } from '#/test/orderFixtures';
import type { OrderAnswer } from './answers';
import {
  checkHasDeferredPaymentSchedules,
  filter,
  isGhostCardPendingOrder,
  number,
  title,
} from './orderHelpers';

beforeAll(() => initialiseLocale('NORTH_AMERICA'));

test.each<[Partial<OrderAnswer>, string]>([
  [{ channel: 'ONLINE' }, 'Online # 1001'],
  [{ channel: 'MONEY' }, 'Online # 1001'],
  [{ channel: 'IN_STORE_CARD' }, 'In-store # 1001'],
  [{ channel: 'IN_STORE', source: 'SINGLE_USE_CARD' }, 'In-App # 1001'],
])('%j is named %s', (fields, name) => {
  expect([number(anOrder(fields)), title(anOrder(fields))]).toEqual([name, name.toUpperCase()]);
});

test.each([
  ['ACTIVE', [true, false, false]],
  ['INACTIVE', [false, true, false]],
  ['COMPLETED', [true, true, true]],
])('the filter %s', (name, passes) => {
  const orders = [
    anOrder({ owed: 0.01 }),
    anOrder({ owed: 0 }),
    anOrder({ orderSummary: undefined }),
  ];
  expect(orders.map(filter(name))).toEqual(passes);
});

test.each([
  [23, 24, true],
  [23, '24', true],
  [25, 24, false],
  [-1, 'soon', false],
  [-1, undefined, false],
])(
  'a single-use-card order of %i hours ago with a delay of %j: pending is %s',
  (hours, delay, isPending) => {
    const orderDate = new Date(Date.now() - hours * 3_600_000).toISOString();
    const configs = { 7: { finalizedOrderDelayHours: delay } };
    expect(
      isGhostCardPendingOrder(anOrder({ orderDate, source: 'SINGLE_USE_CARD' }), configs),
    ).toBe(isPending);
    expect(isGhostCardPendingOrder(anOrder({ orderDate }), configs)).toBe(false);
  },
);

test('a schedule is deferred when no instalment has a date', () => {
  const lists = [[{ dueDate: null }], [], [{ dueDate: null }, { dueDate: new Date() }], undefined];
  expect(lists.map(checkHasDeferredPaymentSchedules)).toEqual([true, true, false, false]);
});
