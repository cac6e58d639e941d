import { screen, userEvent } from '@testing-library/react-native';

import { dayjs } from '#/core/i18n/dayjs';
import { anOrder, type ScheduleFields, someSchedules } from '#/test/orderFixtures';
import { eventsNamed } from '#/test/orderPayments';
import { startApp } from '#/test/startApp';
import { OrderInstallmentPaymentContainer } from './OrderInstallmentPaymentContainer';
import { OrderInstallmentPaymentContainerV2 } from './OrderInstallmentPaymentContainerV2';

const inDays = (days: number) => dayjs().add(days, 'day').format('YYYY-MM-DD');
const TWO = [
  { owed: 10.1, dueDate: inDays(1) },
  { owed: 20.2, dueDate: inDays(15) },
];
const BOTH = [
  { id: 100_101, amount: 10.1, installmentOrder: 1 },
  { id: 100_102, amount: 20.2, installmentOrder: 2 },
];

const button = () => screen.getByTestId('confirmAmountButton');

const open = async (
  Screen: typeof OrderInstallmentPaymentContainer,
  fields: ScheduleFields[],
  order = anOrder(),
) => {
  const app = await startApp('jordan');
  await app.show(<Screen order={order} paymentSchedule={someSchedules(...fields)} />);
  return app;
};

describe('the three options', () => {
  test.each<[ScheduleFields[], RegExp]>([
    [[{ dueDate: inDays(1) }], /^Total left to payPay off your entire purchase\$25.00$/],
    [[{ dueDate: inDays(0) }], /^Total left to pay1 of 4 • Due today\$25.00$/],
    [
      [{ overdue: true, owed: 33, owedLateFee: 8 }],
      /^Total left to pay1 of 4 • OverdueInc. \$8.00 late fee\$33.00$/,
    ],
    [TWO, /^Next payment1 of 4 • \w{3}, .*\d{4}\$10.10$/],
    [[{ dueDate: null }, { dueDate: null }], /^Next payment1 of 4\$25.00$/],
  ])('the first of %j reads %s', async (fields, text) => {
    await open(OrderInstallmentPaymentContainerV2, fields);
    expect(screen.getByRole('radio', { checked: true })).toHaveTextContent(text);
    expect(screen.getAllByRole('radio')).toHaveLength(fields.length + 1);
  });

  test('the total is summed to the cent and handed on with every instalment', async () => {
    const app = await open(OrderInstallmentPaymentContainerV2, TWO);
    expect(button()).toHaveTextContent('Confirm amount $10.10');
    await userEvent.press(screen.getByTestId('totalLeft'));
    expect(button()).toHaveTextContent('Confirm amount $30.30');
    await userEvent.press(button());
    expect(app.navigator.params()).toMatchObject({
      backTitle: 'ONLINE # 1001',
      currency: 'USD',
      paymentType: 'INSTALLMENT',
      paymentSchedule: BOTH,
      navigateFrom: 'ORDER_DETAILS',
    });
    expect(eventsNamed('Custom payment made')).toEqual([
      { numberOfInstalments: 2, orderId: 1001, amount: 30.3 },
    ]);
  });

  test('with nothing payable no empty payment is offered', async () => {
    const app = await open(OrderInstallmentPaymentContainerV2, []);
    await userEvent.press(screen.getByRole('button', { name: 'Continue' }));
    expect(app.navigator.current()).toBe('customPaymentBottomSheet');
  });
});

describe('the boxes to tick', () => {
  test('a later instalment is paid only with the earlier one', async () => {
    const app = await open(
      OrderInstallmentPaymentContainer,
      TWO,
      anOrder({ channel: 'IN_STORE_CARD' }),
    );
    await userEvent.press(screen.getByText('Down payment'));
    await userEvent.press(screen.getByText('2nd payment'));
    expect(screen.getByText(/^You must select/)).toBeOnTheScreen();
    expect(button()).toHaveTextContent('Make a payment');
    expect(button()).toBeDisabled();

    await userEvent.press(screen.getByText('Down payment'));
    await userEvent.press(screen.getByRole('button', { name: 'Confirm amount $30.30' }));
    expect(app.navigator.params()).toMatchObject({ paymentSchedule: BOTH });
  });

  test('behind the sheet nothing is ticked, and nothing complains of it', async () => {
    await open(OrderInstallmentPaymentContainer, TWO);
    await userEvent.press(screen.getByTestId('customPayment'));
    expect(screen.queryByRole('checkbox', { checked: true })).toBeNull();
    expect(screen.queryByText(/^You must select/)).toBeNull();
    expect(button()).toBeDisabled();
  });
});
