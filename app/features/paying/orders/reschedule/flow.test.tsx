import { fireEvent, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';

import { findOrder } from '#/backend/state/orders/orders';
import { type OrderKind, seededOrderId } from '#/backend/state/orders/seeds/kinds';
import { dayjs } from '#/core/i18n/dayjs';
import { NavigationService } from '#/core/navigation/NavigationService';
import { recordedCalls } from '#/platform/measuring/calls.web';
import { EVERY_FAULT, refuse } from '#/test/fakeBackEnd';
import { type RunningApp, startApp } from '#/test/startApp';
import {
  doPaymentRescheduleCheck,
  getOrderPaymentSchedules,
  listOwingPaymentSchedules,
} from '../actions';
import { getOwingPayment } from '../sliceReaders';
import { PaymentReschedulerContainerNew } from './screens/PaymentReschedulerContainerNew';
import { PaymentReschedulingUnavailableNew } from './screens/PaymentReschedulingUnavailableNew';

const CHECK = 'GET payment-schedules/*/change';
const MOVE = 'POST payment-schedules/*/change';
const OWING = 'GET payment-schedules/owing';
const DATES = 'paymentReschedulerNew';
const REFUSED = 'paymentReschedulingUnavailableNew';
const TOAST = 'Your next payment has been rescheduled';

type Params = ComponentProps<typeof PaymentReschedulerContainerNew>;

const dayOf = (date?: Date | null) => dayjs(date).format('YYYY-MM-DD');
const outcomes = () =>
  recordedCalls()
    .filter(({ details }) => details[0] === 'Order - Finished Change Schedule - V2')
    .map(({ details }) => details[1]);
const hasToast = (app: RunningApp) => JSON.stringify(app.actions).includes(TOAST);

const askToMove = async (app: RunningApp, kind: OrderKind = 'plain') => {
  const orderId = seededOrderId(app.consumer, kind);
  NavigationService.navigate('orderMain', { orderId });
  await app.send(getOrderPaymentSchedules(orderId));
  const nextPayment = getOwingPayment(app.getState().order, orderId)!;
  await app.send(doPaymentRescheduleCheck(nextPayment, 'ONLINE # 1'));
  const booked = findOrder(app.consumer, orderId).instalments[nextPayment.installmentOrder - 1];
  return { orderId, nextPayment, booked };
};

const showDates = (app: RunningApp) =>
  app.show(<PaymentReschedulerContainerNew {...(app.navigator.params() as Params)} />);

const confirm = async (app: RunningApp) => {
  fireEvent.press(screen.getByText(/Confirm date|Please wait/));
  await app.settle();
};

describe.each(['America/Los_Angeles', 'Pacific/Auckland'])('in %s', zone => {
  const { env } = process.getBuiltinModule('node:process');
  const zoneBefore = env.TZ;
  beforeAll(() => {
    env.TZ = zone;
  });
  afterAll(() => {
    if (zoneBefore === undefined) delete env.TZ;
    else env.TZ = zoneBefore;
  });

  test('the day that is offered is the day that is shown and sent', async () => {
    const app = await startApp('jordan');
    app.backEnd.answers[CHECK] = { newPaymentDateOptions: ['2031-04-06', '2031-03-09'] };
    await askToMove(app);
    await showDates(app);
    expect(screen.getByTestId('paymentDate')).toHaveTextContent('Sunday, 9th March 2031');

    fireEvent.press(screen.getByText('Payment date'));
    fireEvent.press(screen.getByText('Sunday, 6th April 2031'));
    await confirm(app);
    expect(app.backEnd.callsOf(MOVE)[0].body).toEqual({ newPaymentDate: '2031-04-06' });
  });
});

test('a move is sent once, and the order shows it before the date screen closes', async () => {
  const app = await startApp('jordan');
  const { nextPayment, booked } = await askToMove(app);
  await showDates(app);
  const release = app.backEnd.hold(OWING);
  await confirm(app);
  await confirm(app);
  expect(screen.getByText('Please wait...')).toBeDisabled();
  expect(app.navigator.current()).toBe(DATES);

  release();
  await app.settle();
  expect(app.backEnd.callsOf(MOVE)).toHaveLength(1);
  expect(booked.dueDate).toBe(dayOf(dayjs(nextPayment.dueDate).add(1, 'day').toDate()));
  const { paymentSchedules, owingPaymentSchedules } = app.getState().order;
  expect(dayOf(paymentSchedules[booked.id].dueDate)).toBe(booked.dueDate);
  expect(dayOf(owingPaymentSchedules[booked.id].dueDate)).toBe(booked.dueDate);
  expect(app.backEnd.callsOf('GET amount-due-summary')).toHaveLength(1);
  expect(app.navigator.stack()).toEqual(['tabRoot', 'orderMain']);
  expect(hasToast(app)).toBe(true);
  expect(outcomes()).toEqual([{ success: true }]);
});

test('a move is a success although the order fails to load again', async () => {
  const app = await startApp('jordan');
  await askToMove(app);
  await showDates(app);
  app.backEnd.fail(OWING, '500');
  await confirm(app);
  expect(app.navigator.current()).toBe('orderMain');
  expect(hasToast(app)).toBe(true);
});

test.each(EVERY_FAULT)('%s: no second try, and told as it really ended', async fault => {
  const app = await startApp('jordan');
  const { booked } = await askToMove(app);
  await showDates(app);
  app.backEnd.fail(MOVE, fault);
  await confirm(app);
  await app.waitOut();

  const isMoved = fault === 'lost after accepted';
  expect(app.backEnd.callsOf(MOVE)).toHaveLength(1);
  expect(hasToast(app)).toBe(isMoved);
  expect(app.navigator.stack().slice(2)).toEqual(isMoved ? [] : [DATES, REFUSED]);
  const { isPosting, paymentSchedules } = app.getState().order;
  expect(isPosting).toBe(false);
  expect(dayOf(paymentSchedules[booked.id].dueDate)).toBe(booked.dueDate);
});

test('an answer of before the move leaves the new date', async () => {
  const app = await startApp('jordan');
  const { orderId, booked } = await askToMove(app);
  await showDates(app);
  const arrive = app.backEnd.delay(OWING, 'GET orders/*/payment-schedules');
  await app.send(listOwingPaymentSchedules(), getOrderPaymentSchedules(orderId));
  await confirm(app);
  arrive();
  await app.settle();
  const { paymentSchedules, owingPaymentSchedules } = app.getState().order;
  expect(dayOf(paymentSchedules[booked.id].dueDate)).toBe(booked.dueDate);
  expect(dayOf(owingPaymentSchedules[booked.id].dueDate)).toBe(booked.dueDate);
});

test('from the refusal, the button leads past the dates to the order', async () => {
  const app = await startApp('jordan');
  await askToMove(app);
  await showDates(app);
  app.backEnd.fail(MOVE, '500');
  await confirm(app);
  await app.show(<PaymentReschedulingUnavailableNew />);
  fireEvent.press(screen.getByText('Back to order'));
  expect(app.navigator.stack()).toEqual(['tabRoot', 'orderMain']);
});

test.each([
  ['moved', TOAST],
  ['refused', "This payment date can't be changed"],
])('who opens another order stays there, and is told by name what was %s', async (end, text) => {
  const app = await startApp('jordan');
  await askToMove(app);
  await showDates(app);
  const release = app.backEnd.hold(MOVE);
  if (end === 'refused') app.backEnd.answers[MOVE] = refuse(412, 'no');
  await confirm(app);
  const orderId = seededOrderId(app.consumer, 'promo');
  NavigationService.navigate('orderMain', { orderId });
  await app.send(getOrderPaymentSchedules(orderId));
  release();
  await app.settle();
  expect(app.navigator.current()).toBe('orderMain');
  expect(app.getState().order.currentOrderId).toBe(orderId);
  expect(app.find('QUEUE_TOAST')).toMatchObject({
    message: { content: expect.stringMatching(`^[^:]+: ${text}`) },
  });
});

test.each([
  ['jordan', 'overdue', 'payment_overdue', /^Late payments cannot/],
  ['jordan', 'lastPayment', 'restricted_payments', /^First and last payments/],
  ['hardship', 'plain', 'account_hardship', /^Accounts placed on our Hardship/],
] as const)('%s is told why the %s order is refused', async (name, kind, reason, text) => {
  const app = await startApp(name);
  const { orderId } = await askToMove(app, kind);
  const error = `change_payment_schedule_${reason}`;
  expect(app.navigator.current()).toBe(REFUSED);
  expect(app.navigator.params()).toEqual({ orderId, error, backTitle: 'ONLINE # 1' });
  expect(outcomes()).toEqual([{ success: false, reason_code: error }]);
  await app.show(<PaymentReschedulingUnavailableNew error={error} />);
  expect(screen.getByText(text)).toBeOnTheScreen();
});

test('an offer without a date is a refusal without a reason', async () => {
  const app = await startApp('jordan');
  app.backEnd.answers[CHECK] = { newPaymentDateOptions: [] };
  await askToMove(app);
  expect(app.navigator.current()).toBe(REFUSED);
  await app.show(<PaymentReschedulingUnavailableNew {...app.navigator.params()} />);
  expect(screen.getByText(/^Something went wrong/)).toBeOnTheScreen();
  expect(screen.queryByRole('link')).toBeNull();
});

describe('the check that the date screen repeats', () => {
  test.each([true, false])(
    "doesn't bring back a screen that was left (refused: %s)",
    async isRefused => {
      const app = await startApp('jordan');
      await askToMove(app);
      if (isRefused) app.backEnd.answers[CHECK] = refuse(412, 'too_late');
      const release = app.backEnd.hold(CHECK);
      await showDates(app);
      NavigationService.goBack();
      release();
      await app.settle();
      expect(app.backEnd.callsOf(CHECK)).toHaveLength(2);
      expect(app.navigator.current()).toBe('orderMain');
      expect(outcomes()).toEqual(isRefused ? [{ success: false, reason_code: 'too_late' }] : []);
    },
  );

  test('is not heard once a move has overtaken it', async () => {
    const app = await startApp('jordan');
    await askToMove(app);
    const releases = [app.backEnd.hold(CHECK), app.backEnd.hold(OWING)];
    await showDates(app);
    await confirm(app);
    for (const release of releases) {
      release();
      await app.settle();
    }
    expect(app.navigator.current()).toBe('orderMain');
    expect(outcomes()).toEqual([{ success: true }]);
  });

  test('leaves no date screen to fall back on when it is refused', async () => {
    const app = await startApp('jordan');
    await askToMove(app);
    app.backEnd.answers[CHECK] = refuse(412, 'change_payment_schedule_too_close_to_due_date');
    await showDates(app);
    expect(app.navigator.stack()).toEqual(['tabRoot', 'orderMain', REFUSED]);
  });
});
