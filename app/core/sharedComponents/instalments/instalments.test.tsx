import { render, screen } from '@testing-library/react-native';

import { setLocale } from '#/core/i18n/locale';
import { splitAmount } from './LMLargeAmount';
import { LMPaymentDateListVertical } from './LMPaymentDateListVertical';
import { getFilledShare } from './LMPaymentProgress';

test.each([
  ['$1,234.50', ['$1,234.', '50']],
  ['1.234,50 €', ['1.234,', '50 €']],
  ['1 234,50 $ CA', ['1 234,', '50 $ CA']],
  ['$1,234', ['$1,234', '']],
])('draws the fraction of %s small', (text, parts) => {
  expect(splitAmount(text)).toEqual(parts);
});

test.each([
  [2, 4, 0.5],
  [5, 4, 0],
  [0, 0, 0],
])('instalment %i of %i fills %d of the ring', (index, maxStep, share) => {
  expect(getFilledShare(index, maxStep)).toBe(share);
});

it('names the instalments, and what was paid today', async () => {
  await setLocale('en-US');
  const amount = { amount: 25, currency: 'USD' };
  render(
    <LMPaymentDateListVertical
      paymentDates={[new Date(), '2030-02-03', null, '2030-03-03']}
      paymentAmounts={[amount, amount]}
    />,
  );
  expect(
    screen.getAllByText(/payment$/).map(({ props }) => props.children.flat().join('')),
  ).toEqual(['1st payment', '2nd payment', 'Final payment']);
  expect(screen.getAllByText('Paid')).toHaveLength(1);
  expect(screen.getAllByText('$25.00')).toHaveLength(2);
});
