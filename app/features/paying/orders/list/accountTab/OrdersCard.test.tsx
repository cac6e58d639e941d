import { fireEvent, screen } from '@testing-library/react-native';

import { dayjs } from '#/core/i18n/dayjs';
import { anOrder, anOrderAnswer, aScheduleAnswer } from '#/test/orderFixtures';
import { type RunningApp, startApp } from '#/test/startApp';
import { daysUntil } from './daysUntil';
import { OrdersCard } from './OrdersCard';
import { summariseMerchants } from './summariseMerchants';

const OWING = 'GET payment-schedules/owing';
const SUMMARY = 'GET amount-due-summary';

const open = async (app: RunningApp) => {
  await app.show(<OrdersCard />);
  await app.pass(800);
};

test.each([
  ['five merchants', [5, 3, 1, 4, 2], [1, 2, 3, 4, 5], 0],
  ['six merchants', [10, 9, 9, 1, 1, 2, 3, 4], [1, 2, 3, 4], 3],
  ['an order without one', [2, undefined, 1], [1, 2], 1],
])('the tiles of %s', (_name, merchants, tiles, rest) => {
  const orders = merchants.map(id =>
    anOrder({ merchantInfo: id ? { id, name: 'Tarrow' } : undefined }),
  );
  const { shown, remainder } = summariseMerchants(orders);
  expect([shown.map(({ id }) => id), remainder]).toEqual([tiles, rest]);
});

test.each([
  [
    'America/Los_Angeles',
    '2024-03-09T23:30',
    ['2024-03-01', '2024-03-09', '2024-03-10', '2024-03-21'],
  ],
  [
    'Pacific/Auckland',
    '2024-09-28T00:30',
    ['2024-09-27', '2024-09-28', '2024-09-29', '2024-10-10'],
  ],
])('days are counted by the calendar in %s, into summer time too', (zone, now, dueDates) => {
  const { env } = process.getBuiltinModule('node:process');
  const zoneBefore = env.TZ;
  env.TZ = zone;
  jest.useFakeTimers({ now: new Date(now) });
  const days = dueDates.map(daysUntil);
  jest.useRealTimers();
  if (zoneBefore === undefined) delete env.TZ;
  else env.TZ = zoneBefore;
  expect(days).toEqual([0, 0, 1, 12]);
});

test.each([OWING, SUMMARY])('the card waits for %s before it sums up', async slowCall => {
  const app = await startApp('ontime');
  const dueDate = dayjs().add(3, 'day').format('YYYY-MM-DD');
  app.backEnd.answers[OWING] = {
    orders: [anOrderAnswer(), anOrderAnswer({ id: 1002 })],
    paymentSchedules: [
      aScheduleAnswer({ dueDate }),
      aScheduleAnswer({ dueDate: '2099-01-01', installmentOrder: 3 }),
      aScheduleAnswer({ dueDate, orderId: 1002, owed: 5.5 }),
    ],
  };
  const release = app.backEnd.hold(slowCall);
  await open(app);
  expect(screen.queryByText(/Total you owe/)).toBeNull();

  release();
  await app.settle();
  expect(screen.getByText(/^Total you owe \$\d,\d{3}\.\d\d$/)).toBeOnTheScreen();
  expect(screen.getByText('Your next payment of $30.50 is due in 3 days')).toBeOnTheScreen();
  fireEvent.press(screen.getByText('2 active'));
  expect(app.navigator.stack()).toEqual(['tabRoot', 'ordersManagement']);
});

test('a payment without a date is not said to be due today', async () => {
  const app = await startApp('ontime');
  app.backEnd.answers[OWING] = {
    orders: [anOrderAnswer()],
    paymentSchedules: [aScheduleAnswer({ dueDate: null })],
  };
  await open(app);
  expect(screen.getByText('1 active')).toBeOnTheScreen();
  expect(screen.queryByText(/is due/)).toBeNull();
});

test('who owes nothing is led to the shop, and not to the orders as well', async () => {
  const app = await startApp('first');
  await open(app);
  expect(screen.getByText('Total you owe $0.00')).toBeOnTheScreen();
  fireEvent.press(screen.getByTestId('shopNow'));
  expect(app.navigator.stack()).toEqual(['tabRoot', 'stores']);
});

test('failed requests are not told as nothing owed', async () => {
  const app = await startApp('jordan');
  for (const call of [OWING, SUMMARY, 'GET consumers/orders']) {
    app.backEnd.fail(call, 'no connection');
  }
  await open(app);
  expect(screen.getByText('Total you owe -')).toBeOnTheScreen();
  expect(screen.queryByTestId('allPaidImage')).toBeNull();
});
