import { formatMobileNumber } from './formatMobileNumber';

test.each([
  ['AU', '0412345678', '0412 345 678'],
  ['NZ', '21-123', '211 23'],
  ['GB', '07700900123', '07700 900123'],
  ['FR', '612345678', '6 12 34 56 78'],
  ['FR', '0612345678', ''],
  ['US', '14155550132', '1 [415] 555-0132'],
  ['US', '415555', '[415] 555'],
  ['CA', '15145550148', '[151] 455-50148'],
  ['US', '0415555013', ''],
  ['DE', '1512345678', ''],
])('in %s, %s reads "%s"', (country, number, text) => {
  expect(formatMobileNumber(number, country)).toBe(text.replaceAll(' ', '\u00a0'));
});
