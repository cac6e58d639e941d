import { isOutOfBounds, pressKey, readAmount } from './amountText';

const MAXIMUM = 100;

test.each([
  ['0', '0', '0'],
  ['0', '5', '5'],
  ['0', '.', '0.'],
  ['0.', '0', '0.0'],
  ['12', ',', '12.'],
  ['100', '1', '1001'],
  ['5', '<', '0'],
  ['999', '<', '99'],
  ['0', '<', undefined],
  ['999', '9', undefined],
  ['999', '.', undefined],
  ['1.25', '5', undefined],
  ['1.', '.', undefined],
])('"%s" and the key %s give %s', (text, key, next) => {
  expect(pressKey(text, key, MAXIMUM)).toBe(next);
});

test('only what is too much, or a finished zero, is an error of the keypad', () => {
  const texts = ['0', '0.', '0.0', '0.00', '0.01', '100', '100.00', '100.01'];
  expect(texts.filter(text => isOutOfBounds(text, MAXIMUM))).toEqual(['0.00', '100.01']);
});

test.each([
  ['12.5', '.', 12.5],
  ['12.5', ',', 12.5],
  ['12,5', ',', 12.5],
  ['10.125', '.', 10.125],
  ['100', '.', 100],
  ['12,5', '.', undefined],
  ['1.000,5', ',', undefined],
  ['100.001', '.', undefined],
  ['0.009', '.', undefined],
  ['1e1', '.', undefined],
  ['.', '.', undefined],
  ['', '.', undefined],
])('"%s" where the separator is "%s" is %s', (text, separator, amount) => {
  expect(readAmount(text, separator, MAXIMUM)).toBe(amount);
});
