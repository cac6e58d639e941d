import { screen, userEvent } from '@testing-library/react-native';

import { findOrder } from '#/backend/state/orders/orders';
import { payoutOf } from '#/backend/state/orders/payOff';
import { eventsNamed } from '#/test/orderPayments';
import { type RunningApp, startApp } from '#/test/startApp';
import { getOrder, listOwingPaymentSchedules } from '../../actions';
import { OrderInstallmentConsumerLendingContainer } from './OrderInstallmentConsumerLendingContainer';

const [AT_ITS_LAST, OVERDUE, ON_TIME] = [21899, 21900, 21903];
const ORDER = 'GET consumers/orders/*';

const start = async () => {
  const app = await startApp('late');
  await app.send(listOwingPaymentSchedules());
  return app;
};
const open = (app: RunningApp, orderId: number) =>
  app.show(<OrderInstallmentConsumerLendingContainer orderId={orderId} />);
const button = () => screen.getByTestId('confirmAmountButton');
const payout = (app: RunningApp, id: number) =>
  (payoutOf(findOrder(app.consumer, id)) / 100).toFixed(2);

test("the balance can't be confirmed before it has arrived", async () => {
  const app = await start();
  const release = app.backEnd.hold(ORDER);
  await open(app, ON_TIME);
  expect(button()).toBeEnabled();
  await userEvent.press(screen.getByTestId('remainingBalance'));
  expect(button()).toBeDisabled();

  release();
  await app.settle();
  expect(button()).toHaveTextContent(payout(app, ON_TIME), { exact: false });
  await userEvent.press(button());
  expect(app.navigator.params()).toMatchObject({
    paymentOption: 'remainingBalance',
    order: { id: ON_TIME },
  });
  expect(eventsNamed('Consumer Lending Installments Payment')).toEqual([
    { installment: 'remainingBalance' },
  ]);
  expect(app.backEnd.callsOf(ORDER)).toHaveLength(1);
});

test('a balance from before the last payment is not confirmed, and can be asked for again', async () => {
  const app = await start();
  await app.send(getOrder(ON_TIME));
  findOrder(app.consumer, ON_TIME).instalments.at(-1)!.paid += 1000;
  app.backEnd.fail(ORDER, '500');
  await open(app, ON_TIME);
  await userEvent.press(screen.getByTestId('remainingBalance'));
  expect(button()).toBeDisabled();

  app.backEnd.mend();
  await userEvent.press(screen.getByRole('button', { name: /refresh|try again/i }));
  await app.settle();
  expect(button()).toBeEnabled();
  expect(button()).toHaveTextContent(payout(app, ON_TIME), { exact: false });
});

test('a late instalment is named as overdue', async () => {
  await open(await start(), OVERDUE);
  expect(screen.getByTestId('nextPayment')).toHaveTextContent(
    /^Pay overdue instal+mentDue \d\d \w+ \d{4}.*Overdue$/,
  );
});

test('at the last instalment there is only the balance to pay', async () => {
  const app = await start();
  await open(app, AT_ITS_LAST);
  expect(screen.queryByRole('radio')).toBeNull();
  expect(screen.getByText(/of your Volt Corner balance/)).toHaveTextContent(
    payout(app, AT_ITS_LAST),
    { exact: false },
  );
  await userEvent.press(button());
  expect(app.navigator.params()).toMatchObject({ paymentOption: 'remainingBalance' });
});
