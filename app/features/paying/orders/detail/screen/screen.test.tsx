import { screen, userEvent } from '@testing-library/react-native';

import { action } from '#/core/state/actions';
import { reply } from '#/test/fakeBackEnd';
import { GENERATIONS, showOrder } from '#/test/orderScreen';
import { startApp } from '#/test/startApp';
import { GET_ORDER_REQUEST, listOrdersWithApiFilter } from '../../actions';
import { getCurrentOrderId, getOrdersErrorKey } from '../../selectors';

const SCHEDULES = 'GET orders/*/payment-schedules';
const payButton = () => screen.queryByRole('button', { name: 'Make a payment' });

describe.each(['older', 'newest'] as const)('the %s screen', flagSet => {
  const Screen = GENERATIONS[flagSet];

  test.each([
    { kind: 'plain', filled: 25, opens: 'orderInstallmentPayment' },
    { kind: 'monthlyPlan', filled: 34, opens: 'orderInstallmentConsumerLendingPayment' },
    { kind: 'deferred', filled: 0, opens: undefined },
    { kind: 'refunded', filled: 100, opens: undefined },
  ] as const)('$kind: $filled% paid, paying opens $opens', async ({ kind, filled, opens }) => {
    const app = await startApp('jordan', { flagSet });
    await showOrder(app, kind, {}, Screen);
    expect(screen.getByRole('progressbar')).toHaveAccessibilityValue({ now: filled });

    const button = payButton();
    if (button) await userEvent.press(button);
    expect(app.navigator.screens).toEqual(opens ? [opens] : []);
  });

  test('nothing of an order shows under the one that a link opens over it', async () => {
    const app = await startApp('jordan', { flagSet });
    const route = await showOrder(app, 'singleUseCard', {}, Screen);
    expect(screen.getByText('Purchases')).toBeOnTheScreen();
    expect(screen.getByText('View in Volt Corner')).toBeOnTheScreen();
    expect(screen.getByText('View Installment Agreement')).toBeOnTheScreen();

    await route.open('inStorePaidOff');
    expect(screen.getByText('Northside Grocer')).toBeOnTheScreen();
    expect(screen.queryByText(/Purchases|View in|Volt Corner|Installment Agreement/)).toBeNull();
    expect(route.params().showOptions).toBeDefined();
  });

  test('an order whose instalments fail stays on show, and asks for them again', async () => {
    const app = await startApp('jordan', { flagSet });
    app.backEnd.failOnce(SCHEDULES, '500');
    await showOrder(app, 'plain', {}, Screen);
    expect(screen.getByText('Fern & Thread')).toBeOnTheScreen();
    expect(app.navigator.screens).toEqual([]);
    expect(payButton()).toBeNull();

    await userEvent.press(screen.getByText('Try again'));
    await app.settle();
    expect(payButton()).toBeOnTheScreen();
    expect(screen.queryByText('Try again')).toBeNull();
  });
});

test.each([
  { flagSet: 'older', kind: 'plain', reports: false, shows: true },
  { flagSet: 'older', kind: 'paidOff', reports: false, shows: false },
  { flagSet: 'older', kind: 'paidOff', reports: true, shows: true },
  { flagSet: 'newest', kind: 'plain', reports: true, shows: false },
] as const)(
  'with support from the order, $flagSet $kind, reports $reports: options in the header $shows',
  async ({ flagSet, kind, reports, shows }) => {
    const flags = { 'contact-support-from-order': true, 'report-problem-button': reports };
    const app = await startApp('jordan', { flagSet, flags });
    const route = await showOrder(app, kind, {}, GENERATIONS[flagSet]);
    expect(route.params().showOptions).toBe(shows);
    expect(!!screen.queryByText('Get Help')).toBe(flagSet === 'newest');
  },
);

test.each([
  { kind: 'plain', extraAction: 'payNow', opens: ['orderInstallmentPayment'] },
  { kind: 'plain', extraAction: 'changePaymentMethod', opens: ['orderChangePaymentMethod'] },
  { kind: 'paidOff', extraAction: 'payNow', opens: [] },
  { kind: 'plain', extraAction: 'constructor', opens: [] },
] as const)('$extraAction on a $kind order opens $opens', async ({ kind, extraAction, opens }) => {
  const app = await startApp('jordan');
  const route = await showOrder(app, kind, { extraAction: extraAction as never });
  expect(app.navigator.screens).toEqual(opens);
  expect(route.params().extraAction).toBe(opens.length ? undefined : extraAction);
});

test('an order that can’t be had is left once, after the last failure', async () => {
  const app = await startApp('jordan');
  const release = app.backEnd.hold('GET consumers/orders/404');
  await showOrder(app, 'plain', { orderId: '404' });
  expect(app.navigator.screens).toEqual([]);

  release();
  await app.settle();
  expect(app.navigator.screens).toEqual(['back', 'ordersManagement']);
  expect(app.actions.filter(({ type }) => type === GET_ORDER_REQUEST)).toHaveLength(1);
});

test('an order opens though the list of orders has failed to load before', async () => {
  const app = await startApp('jordan');
  app.backEnd.failOnce('GET consumers/orders', 'no connection');
  await app.send(listOrdersWithApiFilter());
  await showOrder(app, 'plain');
  expect(payButton()).toBeOnTheScreen();
  expect(app.navigator.screens).toEqual([]);
});

test.each([false, true])(
  'an order that was left is not current (answered late: %s)',
  async late => {
    const app = await startApp('jordan');
    const release = app.backEnd.hold(SCHEDULES);
    if (!late) release();
    const route = await showOrder(app, 'plain');
    expect(getCurrentOrderId(app.getState())).toBe(late ? null : route.id);

    await route.leave();
    release();
    await app.settle();
    expect(getCurrentOrderId(app.getState())).toBeNull();
  },
);

test.each([
  ['OPEN', '#f5cec7'],
  ['CLOSE', '#d9e3f3'],
])('a dispute that is %s heads the order and opens', async (status, backgroundColor) => {
  const app = await startApp('jordan');
  const dispute = { id: 1, status, consumerDisplayState: 'In review', createdAt: '2026-03-01' };
  app.backEnd.answers['GET orders/*/dispute'] = { disputeEntities: [dispute] };
  await showOrder(app, 'plain');
  expect(screen.getByTestId('disputeBanner')).toHaveTextContent(/Status is In review\. View/);
  expect(screen.getByTestId('disputeBanner')).toHaveStyle({ backgroundColor });

  await userEvent.press(screen.getByText('View details'));
  expect(app.navigator.params()).toEqual({ data: dispute, merchantName: 'Fern & Thread' });
});

test('a message about an order opens it, whatever failed before; one without an order does nothing', async () => {
  const app = await startApp('jordan');
  app.backEnd.answers['GET consumers/orders/1'] = reply(404);
  await app.send(action(GET_ORDER_REQUEST, { orderId: 1 }));
  await app.send(action('ORDER_UPDATED', { payload: {} }));
  expect(app.navigator.screens).toEqual([]);

  await app.send(action('ORDER_UPDATED', { payload: { orderId: '3001' } }));
  expect(app.navigator.current()).toBe('orderMain');
  expect(app.navigator.params()).toEqual({ orderId: '3001' });
  expect(getOrdersErrorKey(app.getState())).toBeUndefined();
});
