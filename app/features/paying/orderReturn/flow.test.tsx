import { fireEvent, screen } from '@testing-library/react-native';

import { findOrder } from '#/backend/state/orders/orders';
import { type OrderKind, seededOrderId } from '#/backend/state/orders/seeds/kinds';
import { dayjs } from '#/core/i18n/dayjs';
import { NavigationService } from '#/core/navigation/NavigationService';
import { getAmountDueSummary, getOrderPaymentSchedules } from '#/features/paying/orders/actions';
import { getCurrentOrderId, getPaymentSummary } from '#/features/paying/orders/selectors';
import { getOwingPayment } from '#/features/paying/orders/sliceReaders';
import { EVERY_FAULT, refuse, reply } from '#/test/fakeBackEnd';
import { anOrder } from '#/test/orderFixtures';
import { toastsOf } from '#/test/serviceCard';
import { type RunningApp, startApp } from '#/test/startApp';
import { finaliseOrderReturn } from './actions';
import { ReturnDetails } from './screens/ReturnDetails';
import { ReturnOrder } from './screens/ReturnOrder';
import { ReturnResult } from './screens/ReturnResult';

const NOTIFY = 'POST orders/*/notify-return';
const FAILED = /couldn't submit your return details/;

const notice = (id: number) => finaliseOrderReturn(String(id), false, '', 'OTHER');

const returnOrder = async (app: RunningApp, kind: OrderKind = 'plain') => {
  const orderId = seededOrderId(app.consumer, kind);
  await app.send(getOrderPaymentSchedules(orderId));
  NavigationService.navigate('returnDetails', { order: anOrder({ id: orderId }) });
  await app.send(notice(orderId), notice(orderId));
  await app.waitOut();
  await app.show(<ReturnResult orderId={orderId} />);
  return orderId;
};

test.each([undefined, ...EVERY_FAULT])(
  'a double tap tells once, and the order shows the true date (%s)',
  async fault => {
    const app = await startApp('jordan');
    if (fault) app.backEnd.fail(NOTIFY, fault);
    const orderId = await returnOrder(app);

    expect(app.backEnd.callsOf(NOTIFY)).toHaveLength(1);
    const form = fault ? ['returnDetails'] : [];
    expect(app.navigator.stack()).toEqual(['tabRoot', ...form, 'returnResult']);
    expect(screen.getByText(fault ? FAILED : /has been pushed back/)).toBeOnTheScreen();
    const shown = getOwingPayment(app.getState().order, orderId)?.dueDate;
    const { dueDate } = findOrder(app.consumer, orderId).instalments[1];
    expect(dayjs(shown).format('YYYY-MM-DD')).toBe(dueDate);

    const soonDue = getPaymentSummary(app.getState());
    await app.send(getAmountDueSummary());
    expect(soonDue).toEqual(getPaymentSummary(app.getState()));
  },
);

test.each<[OrderKind, RegExp]>([
  ['paidOff', /already paid off/],
  ['overdue', /has an overdue payment/],
  ['reduced', /too close to its due date/],
  ['promo', /gift cards/],
  ['returning', /already told us about a return/],
  ['deferred', /has not been sent yet/],
])('the result says why the date of an order that is %s stays', async (kind, text) => {
  const app = await startApp('jordan');
  await returnOrder(app, kind);
  expect(screen.getByText(text)).toBeOnTheScreen();

  fireEvent.press(screen.getByRole('button'));
  expect(app.navigator.current()).toBe('orderMain');
  expect(app.navigator.params()).toMatchObject({ orderPaid: kind === 'paidOff' });
  expect(app.getState().orderReturn).toMatchObject({ finalised: false, error: false });
});

test.each([
  [
    { updatedScheduleDueDate: '2024-04-19', returnNotifyNoUpdatePushDateReason: 'OVERDUE_PAYMENT' },
    /now due on April 19, 2024/,
  ],
  [
    { updatedScheduleDueDate: '', returnNotifyNoUpdatePushDateReason: 'NEW_REASON' },
    /couldn't push back/,
  ],
  [reply(204), /couldn't push back/],
])('an answer is told as it is meant (%#)', async (answer, text) => {
  const app = await startApp('emma');
  app.backEnd.answers[NOTIFY] = answer;
  await returnOrder(app);
  expect(screen.getByText(text)).toBeOnTheScreen();
  expect(screen.getAllByRole('button')).toHaveLength(1);
});

test('a result that was left by the back gesture doesn’t show beside the next', async () => {
  const app = await startApp('jordan');
  await returnOrder(app);
  screen.unmount();
  app.backEnd.fail(NOTIFY, '500');
  await returnOrder(app, 'abroad');
  expect(screen.getByRole('header')).toHaveTextContent(FAILED);
});

test('without a current order, the returned one is loaded and shown, but not left current', async () => {
  const app = await startApp('jordan');
  const orderId = seededOrderId(app.consumer, 'plain');
  await app.send(notice(orderId));
  expect(app.navigator.params()).toEqual({ orderId: String(orderId) });
  expect(app.backEnd.callsOf(`GET orders/${orderId}/payment-schedules`)).toHaveLength(1);
  expect(getCurrentOrderId(app.getState())).toBeNull();
});

test('the result is that of the returned order, although another was opened meanwhile', async () => {
  const app = await startApp('jordan');
  const returned = seededOrderId(app.consumer, 'plain');
  const other = seededOrderId(app.consumer, 'overdue');
  await app.send(getOrderPaymentSchedules(returned));
  const release = app.backEnd.hold(NOTIFY);
  await app.send(notice(returned));
  await app.send(getOrderPaymentSchedules(other));
  release();
  await app.settle();
  expect(app.navigator.params()).toEqual({ orderId: returned });
  expect(getCurrentOrderId(app.getState())).toBe(other);
});

test('beside another order’s return, each is told of its own', async () => {
  const app = await startApp('jordan');
  const [first, second] = (['plain', 'overdue'] as const).map(kind =>
    seededOrderId(app.consumer, kind),
  );
  await app.send(getOrderPaymentSchedules(first), getOrderPaymentSchedules(second));
  NavigationService.navigate('returnDetails', { order: anOrder({ id: first }) });
  const release = app.backEnd.hold(NOTIFY);
  await app.send(notice(first));
  NavigationService.goBack();
  NavigationService.navigate('returnDetails', { order: anOrder({ id: second }) });
  await app.send(notice(second));
  release();
  await app.settle();
  expect(app.backEnd.callsOf(NOTIFY)).toHaveLength(2);
  expect(toastsOf(app)).toMatchObject([{ content: expect.stringMatching(/: Your next payment/) }]);
  expect(app.navigator.current()).toBe('returnResult');
  await app.show(<ReturnResult orderId={second} />);
  expect(screen.getByText(/has an overdue payment/)).toBeOnTheScreen();
});

test('an old answer about the order leaves its new date', async () => {
  const app = await startApp('jordan');
  const orderId = seededOrderId(app.consumer, 'plain');
  const arrive = app.backEnd.delay('GET orders/*/payment-schedules');
  await app.send(getOrderPaymentSchedules(orderId));
  await app.send(notice(orderId));
  arrive();
  await app.settle();
  const shown = getOwingPayment(app.getState().order, orderId)?.dueDate;
  const { dueDate } = findOrder(app.consumer, orderId).instalments[1];
  expect(dayjs(shown).format('YYYY-MM-DD')).toBe(dueDate);
});

test.each([
  ['told', /: Your next payment has been pushed back$/],
  ['refused', /: Sorry, we couldn't submit/],
])(
  'who has gone on to another order stays there, and hears by name of the return that was %s',
  async (end, text) => {
    const app = await startApp('jordan');
    const returned = seededOrderId(app.consumer, 'plain');
    await app.send(getOrderPaymentSchedules(returned));
    if (end === 'refused') app.backEnd.answers[NOTIFY] = refuse(500, 'oops');
    NavigationService.navigate('returnDetails', { order: anOrder({ id: returned }) });
    const release = app.backEnd.hold(NOTIFY);
    await app.send(notice(returned));
    const other = { orderId: seededOrderId(app.consumer, 'overdue') };
    NavigationService.navigate('orderMain', other);
    release();
    await app.settle();
    expect(app.navigator.params()).toEqual(other);
    expect(toastsOf(app).map(({ content }) => content)).toEqual([expect.stringMatching(text)]);
  },
);

test.each([
  [false, 'MERCHANT', ['Continue']],
  [true, 'MERCHANT', ['Returning by mail', 'Returning in-store']],
  [true, 'SINGLE_USE_CARD', ['Returning by mail']],
])('with the card (%s), an order from %s offers %p', async (hasCard, source, offered) => {
  const app = await startApp('jordan', { flags: { 'lumora-card': hasCard } });
  await app.show(<ReturnOrder order={anOrder({ source })} />);
  const all = ['Continue', 'Returning by mail', 'Returning in-store'];
  expect(all.filter(name => screen.queryByRole('button', { name }))).toEqual(offered);
});

describe.each([
  ['jordan', 'March 05, 2024', ['03', '06', '2024']],
  ['emma', '05 March 2024', ['06', '03', '2024']],
])('%s’s form', (name, purchaseDate, pieces) => {
  const fillIn = async (answers: string[]) => {
    const app = await startApp(name);
    await app.show(<ReturnDetails order={anOrder({ orderDate: '2024-03-05T14:00:00' })} />);
    const pick = async (question: RegExp, answer: string) => {
      fireEvent.press(screen.getByRole('button', { name: question }));
      fireEvent.press(screen.getAllByText(answer).at(-1)!);
      await app.pass(1000);
    };
    await pick(/Have you sent/, 'Yes');
    const fields = screen.getAllByLabelText(/^When did you send them\?, /);
    pieces.forEach((piece, index) => fireEvent.changeText(fields[index], piece));
    for (const answer of answers) await pick(/Have you sent/, answer);
    expect(screen.getByRole('button', { name: 'Submit' })).toBeDisabled();
    await pick(/Why are you returning/, 'The item was faulty');
    fireEvent.press(screen.getByText('Submit'));
    await app.settle();
    return app.backEnd.callsOf(NOTIFY)[0].body;
  };

  test('takes the date in the country’s order', async () => {
    expect(await fillIn([])).toEqual({
      orderReturned: true,
      returnDate: '2024-03-06',
      returnReason: 'PRODUCT_WAS_FAULTY',
    });
    expect(screen.getByText(new RegExp(purchaseDate))).toBeOnTheScreen();
  });

  test('forgets the date with "Not yet"', async () => {
    expect(await fillIn(['Not yet', 'Yes'])).toMatchObject({ orderReturned: true, returnDate: '' });
  });
});
