import { fireEvent, screen, within } from '@testing-library/react-native';

import { type OrderKind, seededOrderId } from '#/backend/state/orders/seeds/kinds';
import { standingOf } from '#/backend/state/orders/standing';
import { t } from '#/core/i18n/I18n';
import { NavigationService } from '#/core/navigation/NavigationService';
import { fetchConsumer } from '#/features/account/consumer/actions';
import { getConfiguration } from '#/features/paying/cards/selectors';
import { recordedCalls } from '#/platform/measuring/calls.web';
import { anOrderAnswer, aScheduleAnswer, type ScheduleFields } from '#/test/orderFixtures';
import { type RunningApp, startApp } from '#/test/startApp';
import { getAmountDueSummary } from '../../actions';
import type { OrderAnswer } from '../../answers';
import { OrdersTab } from './OrdersTab';

const LIST = 'GET consumers/orders';
const OWING = 'GET payment-schedules/owing';

const open = async (app: RunningApp) => {
  await app.show(<OrdersTab />);
  await app.pass(500);
  return app;
};

/** Jordan, who is overdue, owes these instalments of order 1001, or of 1002, and nothing else. */
const openOwing = async (schedules: ScheduleFields[], order: Partial<OrderAnswer> = {}) => {
  const app = await startApp('jordan');
  app.backEnd.answers[OWING] = {
    orders: [anOrderAnswer(order), anOrderAnswer({ id: 1002 })],
    paymentSchedules: schedules.map((fields, index) =>
      aScheduleAnswer({ installmentOrder: index + 2, ...fields }),
    ),
  };
  return open(app);
};

const press = async (app: RunningApp, text: string | RegExp) => {
  fireEvent.press(screen.getByText(text));
  await app.settle();
};

const scrollToEnd = async (app: RunningApp, short = 0) => {
  fireEvent.scroll(screen.getByTestId('ordersList'), {
    nativeEvent: {
      layoutMeasurement: { width: 390, height: 800 },
      contentOffset: { x: 0, y: 1200 - short },
      contentSize: { width: 390, height: 2000 },
    },
  });
  await app.pass(500);
};

const pagesOf = (app: RunningApp) =>
  app.backEnd.callsOf(LIST).filter(({ request }) => request.includes('lastOrderId'));

const eventsNamed = (name: string) =>
  recordedCalls()
    .filter(({ details }) => details[0] === name)
    .map(({ details }) => details[1]);

const rowsShown = () => screen.getAllByTestId(/^instalment-/);
const PLAN = { paymentType: 'PCL', paymentUpFront: true } as const;

describe('upcoming payments', () => {
  test.each<[string, ScheduleFields[], Partial<OrderAnswer>, RegExp[]]>([
    [
      'the earliest first, and only it can be paid',
      [{ dueDate: '2026-04-12' }, { dueDate: '2026-03-29', owed: 30 }],
      {},
      [/3 of 4 • Sun, March 29Pay \$30.00$/, /2 of 4 • Sun, April 12\$25.00$/],
    ],
    [
      'two on one day share a button',
      [{ dueDate: '2026-03-29' }, { dueDate: '2026-03-29' }],
      {},
      [/Pay \$25.00$/, /29\$25.00$/],
    ],
    [
      'each order has a button',
      [{ dueDate: '2026-03-29' }, { orderId: 1002, dueDate: '2026-04-12' }],
      {},
      [/Pay \$25.00$/, /Pay \$25.00$/],
    ],
    [
      'a bank payment is pending only when it covers all',
      [{ pending: 25 }, { pending: 10 }],
      {},
      [/\$25.00Payment pending$/, /Pay \$15.00$/],
    ],
    ['an overdue one has no date', [{ overdue: true }], {}, [/2 of 4 • OverduePay/]],
    ['a deferred one has none yet', [{ dueDate: null }], {}, [/2 of 4\$25.00$/]],
    ["a down payment isn't counted", [{ installmentsCount: 5 }], PLAN, [/1 of 4 • .*Monthly/]],
    ['a plan without one', [{}], { ...PLAN, paymentUpFront: false }, [/2 of 4 • .*Monthly/]],
    ['an order without a merchant', [{}], { merchantInfo: undefined }, [/^Lumora Retailer/]],
  ])('%s', async (_name, schedules, order, rows) => {
    await openOwing(schedules, order);
    expect(rowsShown()).toHaveLength(rows.length);
    rows.forEach((text, index) => expect(rowsShown()[index]).toHaveTextContent(text));
  });

  test.each([
    [
      {},
      {},
      'orderPaymentMain',
      { navigateFrom: 'UPCOMING_PAYMENTS', paymentSchedule: { id: 100_102 } },
    ],
    [PLAN, {}, 'orderConsumerLendingPayment', { paymentOption: 'nextPayment' }],
    [
      PLAN,
      { installmentLastAndOwed: true },
      'orderInstallmentConsumerLendingPayment',
      { orderId: 1001 },
    ],
  ])('the pay button of %j, %j opens %s', async (order, schedule, route, params) => {
    const app = await openOwing([schedule], order);
    await press(app, 'Pay $25.00');
    expect(app.navigator.stack()).toEqual(['tabRoot', route]);
    expect(app.navigator.params()).toMatchObject({ backTitle: 'ONLINE # 1001', ...params });
    expect(eventsNamed('Click Pay')).toEqual([{ orderId: 100_102, amount: 25 }]);
  });

  test.each<[Partial<OrderAnswer>, ScheduleFields[], string, object]>([
    [
      {},
      [{ overdue: true }, { pending: 25 }, {}, { orderId: 1002 }],
      'orderInstallmentPayment',
      { paymentSchedule: [{ id: 100_102 }, { id: 100_104 }] },
    ],
    [PLAN, [{ overdue: true }], 'orderInstallmentConsumerLendingPayment', { orderId: 1001 }],
    [{}, [{ overdue: true, pending: 25 }], 'orderMain', { orderId: 1001 }],
  ])('the overdue notice of %j, %j opens %s', async (order, schedules, route, params) => {
    const app = await openOwing(schedules, order);
    await press(app, 'Pay now');
    expect(app.backEnd.callsOf('GET orders/1001/payment-schedules')).toHaveLength(1);
    expect(app.navigator.current()).toBe(route);
    expect(app.navigator.params()).toMatchObject(params);
  });
});

test('who goes back from an overdue payment can still add a card that its order refuses', async () => {
  const app = await open(await startApp('late'));
  const brands = getConfiguration(app.getState());
  await press(app, 'Pay now');
  NavigationService.goBack();
  expect(getConfiguration(app.getState())).toEqual(brands);
});

test.each([
  ['olivia', '$2,315.44', '$42.00'],
  ['aroha', '$2,315.44', '$42.00'],
  ['jordan', '$2,453.44', '$33.00'],
  ['margot', '2 306,44 $', '33,00 $'],
  ['emma', '£2,304.44', '£31.00'],
  ['camille', '2 187,71 €', '41,33 €'],
  ['giulia', '2187,71 €', '41,33 €'],
  ['lucia', '2187,71 €', '41,33 €'],
])('%s owes %s, of which %s is overdue', async (name, total, overdue) => {
  await open(await startApp(name));
  expect(screen.getByTestId('totalOwed')).toHaveTextContent(total);
  expect(rowsShown()[0]).toHaveTextContent(overdue, { exact: false });
  for (const period of screen.getAllByTestId(/^dueIn/)) expect(period).toHaveTextContent(/\d/);
});

test('a row opens its order, unless the amount is still pending', async () => {
  const app = await open(await startApp('jordan'));
  const rowOf = (kind: OrderKind) =>
    within(screen.getByTestId(`order-${seededOrderId(app.consumer, kind)}`));
  await press(app, 'Active orders');
  fireEvent.press(rowOf('singleUsePending').getByText('Ivory Lane'));
  expect(rowOf('singleUsePending').queryByText(/\$/)).toBeNull();
  fireEvent.press(rowOf('singleUsePending').getByLabelText('Information'));
  expect(app.navigator.stack()).toEqual(['tabRoot', 'orderAmountPendingBottomSheet']);
  expect(app.navigator.params()).toEqual({ storeName: 'Ivory Lane' });

  await press(app, 'History');
  expect(rowOf('inStorePaidOff').getByText('$72.45')).toBeOnTheScreen();
  fireEvent.press(rowOf('inStorePaidOff').getByText('Paid'));
  expect(app.navigator.params()).toMatchObject({
    orderId: 3905,
    backTitle: 'IN-STORE # 3905',
    orderPaid: true,
    logParams: { paymentType: 'PBI' },
  });
  expect(eventsNamed('Orders - Order Row Selected - V2')).toEqual([
    { store: 'Northside Grocer', paymentType: 'PBI' },
  ]);
});

describe('paging', () => {
  test('asks once for each arrival at the end of a list of orders, one page at a time', async () => {
    const app = await open(await startApp('jordan'));
    await scrollToEnd(app);
    await press(app, 'History');
    await scrollToEnd(app, 101);
    expect(pagesOf(app)).toHaveLength(0);

    const release = app.backEnd.hold(LIST);
    await scrollToEnd(app, 100);
    await scrollToEnd(app);
    expect(pagesOf(app)).toHaveLength(1);
    release();
    await app.pass(2000);
    expect(pagesOf(app).map(({ request }) => request.split('?')[1])).toEqual([
      'orderState=COMPLETED&lastOrderId=3901',
      'orderState=COMPLETED&lastOrderId=3021',
    ]);
  });

  test("fills a screen that can't be scrolled, and stops at a failure", async () => {
    const app = await open(await startApp('jordan'));
    await press(app, 'History');
    app.backEnd.fail(LIST, '500');
    fireEvent(screen.getByTestId('ordersList'), 'layout', {
      nativeEvent: { layout: { height: 800 } },
    });
    fireEvent(screen.getByTestId('ordersList'), 'contentSizeChange', 390, 800);
    await app.pass(2000);
    expect(pagesOf(app)).toHaveLength(1);

    app.backEnd.mend();
    await press(app, 'Try again');
    await app.pass(2000);
    expect(app.getState().order.items[3001]).toBeDefined();
    expect(app.getState().order.isFetchingEnabled).toBe(false);
  });
});

test('while what is owed is on its way, nobody is told that there is nothing', async () => {
  const app = await startApp('jordan');
  const release = app.backEnd.hold(OWING);
  await open(app);
  expect(screen.queryByText("You don't have any active orders right now.")).toBeNull();
  release();
  await app.settle();
  expect(rowsShown().length).toBeGreaterThan(0);
});

test('while the orders are on their way, no list is told as empty', async () => {
  const app = await startApp('ontime');
  const release = app.backEnd.hold(LIST);
  await open(app);
  for (const [chip, list] of [
    ['Active orders', 'activeOrders'],
    ['History', 'paidOrders'],
  ]) {
    await press(app, chip);
    // Its answer ends the slice's own mark.
    await app.send(getAmountDueSummary());
    expect(screen.getByTestId(`loading-${list}`)).toBeOnTheScreen();
  }
  release();
  await app.settle();
  expect(screen.getAllByTestId(/^order-/).length).toBeGreaterThan(0);
});

test('only its own answer says that the history is empty, also after a failure', async () => {
  const app = await open(await startApp('jordan'));
  app.backEnd.fail(LIST, '500');
  await press(app, 'History');
  app.backEnd.mend();
  const release = app.backEnd.hold(LIST);
  await press(app, 'Try again');
  expect(screen.getByTestId('loading-paidOrders')).toBeOnTheScreen();
  release();
  await app.settle();
  expect(screen.getAllByTestId(/^order-/).length).toBeGreaterThan(0);
});

test('a failure takes the place of the lists until a new try works', async () => {
  const app = await startApp('ontime');
  app.backEnd.fail(OWING, '500');
  await open(app);
  expect(screen.getByText("Sorry, we couldn't process your request")).toBeOnTheScreen();
  expect(screen.queryByText(/any active orders/)).toBeNull();

  app.backEnd.mend();
  await press(app, 'Try again');
  expect(screen.queryByText('Try again')).toBeNull();
  expect(rowsShown().length).toBeGreaterThan(0);
});

test('a first-time consumer is greeted on every chip', async () => {
  const app = await open(await startApp('first'));
  for (const chip of ['Upcoming payments', 'Active orders', 'History']) {
    await press(app, chip);
    expect(screen.getByText('First time using Lumora?')).toBeOnTheScreen();
  }
});

test.each([
  ['REGISTERED', { overdue: true, periods: true, pages: 1 }],
  ['HARDSHIP', { overdue: false, periods: true, pages: 1 }],
  ['PAYMENT_ARRANGEMENT', { overdue: false, periods: false, pages: 0 }],
] as const)(
  'what an overdue account in the status %s is shown',
  async (accountStatus, expected) => {
    const app = await startApp('jordan');
    standingOf(app.consumer).accountStatus = accountStatus;
    await app.send(fetchConsumer());
    await open(app);
    expect(!screen.queryByText('View your payment schedule')).toBe(expected.periods);
    await press(app, 'History');
    await scrollToEnd(app);
    expect({
      overdue: !!screen.queryByText('Pay now'),
      periods: !!screen.queryByText('Due in 15 Days'),
      pages: pagesOf(app).length,
    }).toEqual(expected);
  },
);

test.each([
  ['aroha', 'lumora-portal/nz/login-email'],
  ['camille', 'varnel-portal/uk/login-email'],
])('under an arrangement %s is sent to %s', async (name, page) => {
  const app = await startApp(name, { flags: { 'in-app-browser': true } });
  standingOf(app.consumer).accountStatus = 'PAYMENT_ARRANGEMENT';
  await app.send(fetchConsumer());
  await open(app);
  await press(app, t('orders.internalHardship.buttonText'));
  expect(JSON.stringify(app.navigator.params())).toContain(page);
});

test('a deactivated account is offered its way back beside the overdue payment', async () => {
  const app = await startApp('jordan');
  standingOf(app.consumer).isSelfExcluded = true;
  await app.send(fetchConsumer());
  await open(app);
  expect(screen.getByText('Pay now')).toBeOnTheScreen();
  await press(app, 'Reactivate Account');
  expect(app.navigator.current()).toBe('reactivationFormVerify');
});
