import { act, screen, userEvent } from '@testing-library/react-native';
import { useState } from 'react';

import { findOrder, orderOwed } from '#/backend/state/orders/orders';
import { seededOrderId } from '#/backend/state/orders/seeds/kinds';
import { toCents } from '#/core/i18n/cents';
import { NavigationService } from '#/core/navigation/NavigationService';
import { eventsNamed, type OpenOrder, openOrder } from '#/test/orderPayments';
import { startApp } from '#/test/startApp';
import { closeOrderErrorModal, listOwingPaymentSchedules } from '../../actions';
import type { ChosenAmount } from './describeAmount';
import { OrderPaymentConsumerLendingContainer } from './OrderPaymentConsumerLendingContainer';
import { OrderPaymentContainer } from './OrderPaymentContainer';

const header = () => screen.getByTestId('orderPaymentHeader');
const queryButton = () => screen.queryByTestId('confirmPaymentMethodButton');

const submit = async (app: Pick<OpenOrder, 'pass' | 'settle'>) => {
  await app.pass(500);
  await userEvent.press(queryButton()!);
  await app.settle();
};

describe('pay in four', () => {
  const instalments =
    (from: number, to: number) =>
    ({ payable }: OpenOrder): ChosenAmount => ({
      paymentType: 'INSTALLMENT',
      currency: 'USD',
      paymentSchedule: payable.slice(from, to).map(({ id, installmentOrder, summary }) => ({
        id,
        installmentOrder,
        amount: summary.payable.amount,
      })),
    });
  const custom = (amount: number) => (): ChosenAmount => ({
    paymentType: 'PARTIAL',
    paymentSchedule: { amount, currency: 'USD' },
  });
  const upcoming = ({ payable }: OpenOrder): ChosenAmount => ({ paymentSchedule: payable[0] });

  test.each([
    ['three instalments', instalments(0, 3), '90.22', 'Payment total', [{ type: 'TOTAL' }]],
    ['one instalment', instalments(1, 2), '30.07', '3rd payment', [{ type: 'NEXT' }]],
    ['a custom amount', custom(12.5), '12.50', 'Payment total', [{ type: 'CUSTOM' }]],
    ['half a cent', custom(1.005), '1.01', 'Payment total', [{ type: 'CUSTOM' }]],
    ['an upcoming payment', upcoming, '30.08', '2nd payment', []],
  ])('%s: what is shown is what is charged', async (_name, choose, amount, name, events) => {
    const app = await openOrder('twoOnOneDay', 'orderPaymentMain');
    await app.show(<OrderPaymentContainer order={app.order} {...choose(app)} />);
    expect(header()).toHaveTextContent(`$${amount}${name}`);
    await submit(app);
    expect(app.charged()).toBe(toCents(amount));
    expect(eventsNamed('Click Submit Payment')).toEqual(events);
  });

  test.each([
    ['olivia', /^\$12\.34/],
    ['aroha', /^\$12\.34/],
    ['jordan', /^\$12\.34/],
    ['margot', /^12,34\s\$/],
    ['emma', /^£12\.34/],
    ['camille', /^12,34\s€/],
    ['giulia', /^12,34\s€/],
    ['lucia', /^12,34\s€/],
  ])("%s sees and pays it in her country's money", async (name, shown) => {
    const app = await startApp(name);
    await app.send(listOwingPaymentSchedules());
    const order = app.getState().order.items[seededOrderId(app.consumer, 'plain')];
    const books = findOrder(app.consumer, order.id);
    const owed = orderOwed(books);
    const paymentSchedule = { ...order.orderAmount, amount: 12.34 };
    await app.show(
      <OrderPaymentContainer
        order={order}
        paymentType="PARTIAL"
        paymentSchedule={paymentSchedule}
      />,
    );
    expect(header()).toHaveTextContent(shown);
    await submit(app);
    expect(orderOwed(books)).toBe(owed - 1234);
  });

  test('a second press on the button before, which lay in the same place, pays nothing', async () => {
    const app = await openOrder('plain', 'orderPaymentMain');
    await app.show(<OrderPaymentContainer order={app.order} {...custom(12.5)()} />);
    await userEvent.press(queryButton()!);
    await app.settle();
    expect(app.charged()).toBe(0);
  });

  test('a bank payment takes the total to the pending screen', async () => {
    const app = await openOrder('plain', 'orderPaymentMain');
    await app.show(<OrderPaymentContainer order={app.order} {...custom(12.5)()} />);
    await userEvent.press(screen.getByRole('radio', { name: /6789/ }));
    await submit(app);
    expect(app.navigator.params()).toMatchObject({
      amount: '$12.50',
      orderId: app.order.id,
      orderPaid: false,
    });
  });

  test.each([
    ['before it is paid', false],
    ['while its payment is on its way', true],
  ])("cards are judged by this order's brands until it is left, %s", async (_when, isPaid) => {
    const app = await openOrder('monthlyPlan', 'orderMain');
    await app.send(listOwingPaymentSchedules());
    const order = app.getState().order.items[seededOrderId(app.consumer, 'plain')];
    NavigationService.popToTop();
    NavigationService.navigate('orderInstallmentPayment', { order, paymentSchedule: [] });
    await app.show(<OrderPaymentContainer order={order} {...custom(5)()} />);
    expect(app.getState().order.currentOrderId).toBe(order.id);
    const release = app.backEnd.hold('POST /confirm');
    if (isPaid) await submit(app);
    screen.unmount();
    release();
    await app.settle();
    expect(app.getState().order.currentOrderId).toBeNull();
  });
});

describe('a monthly plan', () => {
  const open = () => openOrder('monthlyPlan', 'orderConsumerLendingPayment');

  test('the down payment is not counted, and a second press never pays the instalment after', async () => {
    const app = await open();
    const [{ installmentOrder, summary }] = app.payable;
    const shown = `$${summary.payable.amount.toFixed(2)}4th payment`;
    await app.show(
      <OrderPaymentConsumerLendingContainer order={app.order} paymentOption="nextPayment" />,
    );
    expect(installmentOrder).toBe(5);
    expect(header()).toHaveTextContent(shown);

    app.backEnd.fail('POST /confirm', 'lost after accepted');
    await submit(app);
    await app.send(closeOrderErrorModal());
    app.backEnd.mend();
    expect(header()).toHaveTextContent(shown);
    await submit(app);
    expect(app.charged()).toBe(toCents(summary.payable.amount));
  });

  test('handed another plan after a failure, it pays that one', async () => {
    const app = await open();
    await app.send(listOwingPaymentSchedules());
    const other = app.getState().order.items[seededOrderId(app.consumer, 'autopayOff')];
    const books = findOrder(app.consumer, other.id);
    const owed = orderOwed(books);
    let handOver = (_order: typeof other) => {};
    const Reused = () => {
      const [order, setOrder] = useState(app.order);
      handOver = setOrder;
      return <OrderPaymentConsumerLendingContainer order={order} paymentOption="nextPayment" />;
    };
    await app.show(<Reused />);
    app.backEnd.fail('POST /init', '500');
    await submit(app);
    await app.send(closeOrderErrorModal());
    app.backEnd.mend();

    act(() => handOver(other));
    await app.settle();
    await submit(app);
    expect(app.charged()).toBe(0);
    expect(orderOwed(books)).toBeLessThan(owed);
  });

  test('the balance is offered only once its amount has arrived', async () => {
    const app = await open();
    await app.send(listOwingPaymentSchedules());
    const order = app.getState().order.items[seededOrderId(app.consumer, 'autopayOff')];
    app.backEnd.fail('GET consumers/orders/*', '500');
    await app.show(
      <OrderPaymentConsumerLendingContainer order={order} paymentOption="remainingBalance" />,
    );
    expect(header()).toHaveTextContent('A$0.00Payment total');
    expect(queryButton()).toBeNull();

    app.backEnd.mend();
    await userEvent.press(screen.getByRole('button', { name: /refresh|try again/i }));
    await app.settle();
    expect(header()).toHaveTextContent(/^\$[1-9]/);
    await submit(app);
    expect(app.getState().order.items[order.id].orderSummary?.owed.amount).toBe(0);
    expect(eventsNamed('Viewed Order Payment Success')).toEqual([{ paymentType: 'PCL' }]);
  });
});
