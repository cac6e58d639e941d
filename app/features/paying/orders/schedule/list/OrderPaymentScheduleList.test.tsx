import { screen, userEvent } from '@testing-library/react-native';

import { dollars, someSchedules } from '#/test/orderFixtures';
import { startApp } from '#/test/startApp';
import { OrderPaymentScheduleList } from './OrderPaymentScheduleList';

const show = async (...each: Parameters<typeof someSchedules>) => {
  const app = await startApp('jordan');
  await app.show(
    <OrderPaymentScheduleList
      paymentSchedules={someSchedules(...each)}
      paymentUpFront
      paymentInterval="FORTNIGHTLY"
    />,
  );
};

const row = (number: number) => screen.getByTestId(`instalment-${number}`);

const UNDATED = { dueDate: null };

test('a deferred order tells its dates from the day that it is ready', async () => {
  await show(UNDATED, UNDATED, UNDATED, UNDATED);
  expect(row(1)).toHaveTextContent('1st payment$25.00When order is ready');
  expect(row(4)).toHaveTextContent('Final payment$25.006 weeks later');
});

test('a single undated instalment has no date, and a label needs a history or lateness', async () => {
  await show({ overdue: true }, {}, UNDATED);
  expect(row(1)).toHaveTextContent('1st payment$25.0001 March 2026Overdue');
  expect(row(2)).toHaveTextContent('2nd payment$25.0015 March 2026');
  expect(row(3)).toHaveTextContent('Final payment$25.00');
  expect(screen.queryByTestId('expandChevron')).toBeNull();
});

test('a row opens to its events, each with what may be shown of its source', async () => {
  const events = [
    ['CARD_INSTALMENT_PAYMENT', 20, 'VISA ************4242'],
    ['TINDLE_INSTALLMENT_PAYMENT', 5, '$jordan-pays'],
    ['CARD_LATE_FEE_PAYMENT', 8, 'VISA ************4242'],
    ['INSTALMENT_REFUND', 10, 'VISA ************4242'],
  ] as const;
  await show({
    paid: 33,
    owed: 0,
    events: events.map(([type, amount, description]) => ({
      type,
      description,
      amount: dollars(amount),
      created: '2026-03-02T10:00:00Z',
    })),
  });
  expect(screen.queryByText('$20.00')).toBeNull();

  await userEvent.press(row(1));
  for (const text of ['Payment ••4242', 'Payment $jordan-pays', 'Late fee collected', '-$10.00']) {
    expect(screen.getByText(text)).toBeOnTheScreen();
  }
  await userEvent.press(row(1));
  expect(screen.queryByText('$20.00')).toBeNull();
});
