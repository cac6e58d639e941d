import { hash, isEmptyString, sentenceCase, titleCase } from './strings';

test('changes the case of names for display', () => {
  expect(sentenceCase('VISA')).toBe('Visa');
  expect(sentenceCase('x')).toBe('x');
  expect(titleCase('NEXT  FRIDAY')).toBe('Next  Friday');
  expect(titleCase('')).toBe('');
});

test('a text of white space alone counts as empty', () => {
  expect([undefined, '', ' \t\u00A0', ' a '].map(isEmptyString)).toEqual([true, true, true, false]);
});

test('hashes to the numbers that devices have stored', () => {
  expect(hash('')).toBe(0);
  expect(hash('abc')).toBe(96354);
  expect(hash('polygenelubricants')).toBe(-2147483648);
});
