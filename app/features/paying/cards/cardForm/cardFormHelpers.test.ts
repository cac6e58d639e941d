import { detectCardBrand, formatCardNumber } from './cardFormHelpers';

const VISA = '4242424242424242';
const AMEX = '378282246310005';

test.each([
  ['4', 'Visa'],
  ['34', 'American Express'],
  ['50', 'Maestro'],
  ['62', 'UnionPay'],
  ['9', null],
  ['', null],
])('%j begins a card of %s', (digits, brand) => {
  expect(detectCardBrand(digits)).toBe(brand);
});

test.each([
  [VISA, 'Visa', '4242 4242 4242 4242'],
  ['4242-4242 42', null, '4242 4242 42'],
  [AMEX, 'American Express', '3782 822463 10005'],
  ['3782', 'American Express', '3782'],
  ['378282', 'American Express', '3782 82'],
  [undefined, null, ''],
])('%s of %s is shown as %j', (digits, brand, text) => {
  expect(formatCardNumber(digits, brand)).toBe(text);
});
