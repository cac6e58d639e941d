/*
 * Checks that amounts are rounded and added as whole cents, for numbers and decimal texts alike,
 * and that what is no amount shows up as NaN.
 */
import { roundToCents, subtractAmount, sumAmounts, toMoneyText } from './cents';

test.each([
  [1.005, 1.01],
  [-1.005, -1.01],
  [-0.001, 0],
  ['19.99', 19.99],
  ['', NaN],
])('%p rounds to %p', (amount, rounded) => {
  // `toBe` tells 0 from -0 and takes NaN as equal to itself, so -0.001 has to give a plain 0.
  expect(roundToCents(amount)).toBe(rounded);
});

// 0.1 + 0.2 is 0.30000000000000004 in floating point; as cents it is 10 + 20 = 30, which gives
// exactly 0.3.
test('sums and differences are whole cents', () => {
  expect(sumAmounts([0.1, '0.20'])).toBe(0.3);
  expect(sumAmounts([])).toBe(0);
  expect(sumAmounts([5, ''])).toBeNaN();
  expect(subtractAmount('25.30', 25.1)).toBe(0.2);
  expect(toMoneyText({ amount: 8.345, currency: 'USD' }).amount).toBe('8.35');
});
