import { setCurrentLocale } from '#/core/requests/context';
import {
  centsToDollarsString,
  formatAmount,
  formatAmountWithExchangeRate,
  formatMoney,
  formatNumberAsMoney,
  getWholeNumber,
  numberWithCommas,
} from './money';

test.each([
  ['en-AU', '12.5', 'AUD', false, '$12.50'],
  ['en-AU', '12.5', 'AUD', true, '$12.5'],
  ['en-AU', ' 12 ', 'AUD', true, '$12'],
  ['en-AU', 0.125, 'AUD', false, '$0.13'],
  ['en-AU', null, 'AUD', false, '$0.00'],
  ['en-AU', undefined, 'AUD', false, '$-'],
  ['en-AU', '12 apples', 'AUD', false, '$-'],
  ['en-AU', 12, undefined, false, '-'],
  ['en-AU', 12, 'no currency', false, '-'],
  ['en-GB', 1234.5, 'GBP', false, '£1,234.50'],
  ['fr-CA', 1234.5, 'CAD', false, '1\u00a0234,50\u00a0$'],
  ['it-IT', 12, 'EUR', false, '12,00\u00a0€'],
  [null, 12, 'USD', false, '$12.00'],
])('in %s, %p %s (whole units: %p) reads %s', (locale, amount, currency, whole, text) => {
  setCurrentLocale(locale);
  expect(formatMoney({ amount, currency }, whole)).toBe(text);
});

test.each([
  ['en-AU', 129.5, '129.50'],
  ['fr-FR', 129.5, '129,50'],
])('in %s, the bare amount %p reads %s', (locale, amount, text) => {
  setCurrentLocale(locale);
  expect(formatAmount(amount)).toBe(text);
});

test('money by country takes numbers only', () => {
  setCurrentLocale('en-AU');
  expect(formatNumberAsMoney(12, 'AU')).toBe('$12.00');
  expect(formatNumberAsMoney(12, 'JP')).toBe('-');
  expect(formatNumberAsMoney('12', 'AU')).toBeNull();
  expect(formatNumberAsMoney(12, null)).toBeNull();
});

test('small formats', () => {
  expect(formatAmountWithExchangeRate('100.00', 'USD', 1.35, true)).toBe('[$100.00 USD @ 1.35]');
  expect(formatAmountWithExchangeRate('100.00', 'JPY', 1.35)).toBe('(100.00 JPY @ 1.35)');
  expect([5, 1230, -150].map(centsToDollarsString)).toEqual(['0.05', '12.30', '-1.50']);
  expect([999, 1234567, -1234].map(numberWithCommas)).toEqual(['999', '1,234,567', '-1,234']);
  expect([3.9, -0.2, NaN].map(getWholeNumber)).toEqual([3, 0, NaN]);
});
