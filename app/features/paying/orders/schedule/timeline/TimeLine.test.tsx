/*
 * Checks which instalments the timeline shows, how it numbers them, and which sheet a press opens.
 * The schedules take the app's own way: a prepared answer is fetched into the state before the
 * component is rendered with the order.
 */
import { screen, userEvent } from '@testing-library/react-native';

import {
  anOrder,
  anOrderAnswer,
  aScheduleAnswer,
  dollars,
  type ScheduleFields,
} from '#/test/orderFixtures';
import { startApp } from '#/test/startApp';
import { getOrderPaymentSchedules } from '../../actions';
import type { OrderAnswer } from '../../answers';
import { OrderPaymentScheduleLine } from './OrderPaymentScheduleLine';

const PLAN = { paymentType: 'PCL' } as const;
const PAID = { paid: 25, events: [{ type: 'CARD_INSTALMENT_PAYMENT', amount: dollars(25) }] };

/**
 * The first ones are paid and the rest keep the defaults: instalments(12, 3) gives three paid and
 * nine open.
 */
const instalments = (count: number, paid: number): ScheduleFields[] =>
  Array.from({ length: count }, (_, index) => (index < paid ? PAID : {}));

/**
 * The answer must be in place before the request is sent, and the request finished before
 * rendering. A test's own fields are spread last and so win over the computed order and count.
 */
const show = async (order: Partial<OrderAnswer>, each: ScheduleFields[]) => {
  const app = await startApp('jordan');
  app.backEnd.answers['GET orders/1001/payment-schedules'] = {
    orders: [anOrderAnswer(order)],
    paymentSchedules: each.map((fields, index) =>
      aScheduleAnswer({ installmentOrder: index + 1, installmentsCount: each.length, ...fields }),
    ),
  };
  await app.send(getOrderPaymentSchedules(1001));
  await app.show(<OrderPaymentScheduleLine order={anOrder(order)} />);
  return app;
};

const instalment = (number: number) => screen.getByTestId(`instalment-${number}`);
/**
 * Reads the numbers from the test IDs in the order they are rendered, so "instalment-12" gives 12.
 */
const shown = () =>
  screen.getAllByTestId(/^instalment-/).map(({ props }) => Number(props.testID.split('-')[1]));

// Collapsed, a plan shows the first open instalment and the last one. If the last is the only open
// one, the one before it is shown too; a fully paid plan shows its first and last, and a plan of
// one shows it once.
test.each([
  [12, 3, [4, 12]],
  [12, 11, [11, 12]],
  [12, 12, [1, 12]],
  [1, 0, [1]],
])('a plan of %i with %i paid collapses to %j', async (count, paid, numbers) => {
  await show(PLAN, instalments(count, paid));
  expect(shown()).toEqual(numbers);
});

test('a plan unfolds, and does not count its down payment', async () => {
  const app = await show({ ...PLAN, paymentUpFront: true }, instalments(13, 2));
  await userEvent.press(screen.getByText('View all'));
  expect(shown()).toHaveLength(13);
  expect(instalment(1)).toHaveTextContent(/Down payment • Paid/);
  // Third of 13, but payment 2 of 12, as the down payment is not counted. The texts are joined
  // without a space, so "Mar 29" runs into "2 of 12".
  expect(instalment(3)).toHaveTextContent('Next payment: Sun, Mar 292 of 12$25.00');
  expect(instalment(13)).toHaveTextContent(/Final payment\$25/);

  await userEvent.press(instalment(2));
  expect(app.navigator.current()).toBe('PCLPaymentScheduleDetails');
  expect(app.navigator.params()).toMatchObject({ schedule: { id: 100_102 }, hasDownPayment: true });

  await userEvent.press(screen.getByText('View less'));
  expect(shown()).toEqual([3, 13]);
});

// paymentUpFront is set on purpose: outside a monthly plan it must not change the numbering, so
// the first stays 1 of 4.
test('pay in four shows all, has no down payment, and opens only what has a history', async () => {
  const refunded = { ...PAID, refundedInstallment: 25 };
  const app = await show({ paymentUpFront: true }, [refunded, { orderFee: 3 }, {}, {}]);
  expect(shown()).toEqual([1, 2, 3, 4]);
  expect(instalment(1)).toHaveTextContent(/1 of 4 • Refunded\+\$25\.00/);
  expect(screen.getByTestId('orderFeeText')).toHaveTextContent('Inc. $3.00 late fee');

  // getByRole fails if there are several buttons, so this also proves that just one of the four
  // instalments can be pressed.
  await userEvent.press(screen.getByRole('button'));
  expect(app.navigator.current()).toBe('PBIPaymentScheduleDetails');
  expect(app.navigator.params()).toMatchObject({ schedule: { id: 100_101 } });
});
