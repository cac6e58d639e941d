import { EMPTY_ENTRY, enterAmount } from './amountEntry';

test.each([
  [['2'], '2', true, false],
  [['1.99'], '1.99', false, true],
  [['2.'], '2.', false, false],
  [['.'], '.', false, true],
  [['2,', '2.5'], '2.5', true, false],
  [['3,75'], '3.75', true, false],
  [['2.55', '2.555'], '2.55', true, false],
  [['2', '2a'], '2', true, false],
  [['5.5.', '5.5.1'], '5.5.', false, false],
  [['5', ''], '', false, true],
])('%j leaves "%s": can pay %s, error %s', (typed, text, canPay, showError) => {
  expect(typed.reduce(enterAmount, EMPTY_ENTRY)).toEqual({ text, canPay, showError });
});
