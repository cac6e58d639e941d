/*
 * Checks the rows of the loan box as they read on screen, for a plan with a down payment, one
 * without, and an order whose rate is missing. Rows are matched by their text, the subtitle for a
 * changed rate by its test ID.
 */
import { screen } from '@testing-library/react-native';

import { anOrder } from '#/test/orderFixtures';
import { showOrder } from '#/test/orderScreen';
import { startApp } from '#/test/startApp';
import { OrderLoanDetails } from './OrderLoanDetails';

/**
 * The text of nested elements is joined without a separator, so a title and its amount are looked
 * up as one string, such as "Total cost$1,363.22". With exact off, it may stand anywhere in the
 * box.
 */
const expectRow = (title: string, rest: string) =>
  expect(screen.getByTestId('loanDetails')).toHaveTextContent(title + rest, { exact: false });

test('the rows of a plan with a down payment', async () => {
  await showOrder(await startApp('jordan'), 'monthlyPlan');
  expectRow('Order amount', '$1,299.00');
  expectRow('Down payment', '$129.90');
  expectRow('Amount financed', '$1,169.10');
  expectRow('Interest ', '[9.99% APR]$64.22');
  expectRow('Total cost', '$1,363.22');
  expectRow('Total paid', '$438.24Paid interest non-refundable');
  expectRow('Refunded', '$0.00');
  expect(screen.queryByTestId('updated-interest-subtitle')).toBeNull();
});

test('no down payment is zero in the order’s currency, and a new rate has its date', async () => {
  await showOrder(await startApp('camille'), 'autopayOff');
  expectRow('Premier versement', '0,00 €');
  expect(screen.getByTestId('updated-interest-subtitle')).toHaveTextContent(
    /14,99% depuis le \d{1,2} \S+ \d{4}$/,
  );
});

test('a rate that is missing reads as a dash', async () => {
  const app = await startApp('jordan');
  await app.show(<OrderLoanDetails order={anOrder({ paymentType: 'PCL' })} />);
  expect(screen.getByText('Interest [-% APR]')).toBeOnTheScreen();
});
