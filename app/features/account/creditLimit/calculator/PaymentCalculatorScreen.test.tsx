import { fireEvent, screen } from '@testing-library/react-native';

import { startApp } from '#/test/startApp';
import { PaymentCalculatorScreen } from './PaymentCalculatorScreen';

const DATES = ['2031-03-01', '2031-03-15', '2031-03-29', '2031-04-12'];

const type = (text: string) => {
  fireEvent.changeText(screen.getByTestId('purchaseAmount'), text);
  const [, ...instalments] = screen.getAllByText(/[$€]|^\.\.\.$/);
  return instalments.map(({ children }) => children[0] as string).join(' | ');
};

test.each([
  ['100.01', '$100.01', '$25.00 | $25.00 | $25.00 | $25.01'],
  ['99.99', '$99.99', '$24.99 | $24.99 | $24.99 | $25.02'],
  ['8.20', '$8.20', '$2.05 | $2.05 | $2.05 | $2.05'],
  ['٤٠', '$40.00', '$10.00 | $10.00 | $10.00 | $10.00'],
  ['0.01', '$0.01', '$0.00 | $0.00 | $0.00 | $0.01'],
  ['0.00001', '$0.00', '$0.00 | $0.00 | $0.00 | $0.00'],
  ['.', '$0.00', '... | ... | ... | ...'],
  ['1,000', '$-', '... | ... | ... | ...'],
])('%s is shown as %s, and split', async (text, shown, instalments) => {
  const app = await startApp('olivia');
  await app.show(<PaymentCalculatorScreen repaymentContract={{ paymentDates: DATES }} />);
  expect(type(text)).toBe(instalments);
  expect(screen.getByTestId('calculatorAmount')).toHaveTextContent(shown);
});

test('in France a comma is the decimal sign, and three keyed dates get a third each', async () => {
  const app = await startApp('camille');
  const paymentDates = { 0: DATES[0], 1: DATES[1], 2: DATES[2] };
  await app.show(<PaymentCalculatorScreen repaymentContract={{ paymentDates }} />);
  expect(type('30,5').replaceAll(/\s/g, '')).toBe('10,16€|10,16€|10,18€');
});
