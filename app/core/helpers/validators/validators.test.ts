import { setLocale } from '#/core/i18n/locale';
import { isValidDob, isValidExpiryDate } from './dates';
import { isValidDecimalNumber } from './isValidDecimalNumber';
import { isValidName } from './isValidName';
import { isValidNationalId } from './isValidNationalId';
import { isValidPassportNumber } from './isValidPassportNumber';
import { isValidZipcode } from './isValidZipcode';
import {
  isValidAusLicence,
  isValidAusLicenceCardNumber,
  isValidNZLicence,
  isValidNZLicenceVersion,
} from './licences';

beforeAll(async () => {
  await setLocale('en-US');
  jest.useFakeTimers({ now: new Date(2026, 5, 15, 9) });
});
afterAll(() => jest.useRealTimers());

test.each([
  ['VIC', '1234567890', '12345678901', 'AB123456', 'AB1234567'],
  ['ACT', '1', 'A1', 'AB12345678', 'AB1234567'],
  ['NT', '123', '', '123456', '12345A'],
  ['QLD', '123456789', '1234567', 'AB12345678', 'AB123456789'],
  ['NSW', 'AB1234', 'AB123', '1234567890', 'A234567890'],
  ['TAS', 'AB123456', 'AB1234567', 'AB_123456', 'AB-123456'],
  ['SA', 'AB1234', 'AB12345', 'AB1234567', 'AB123456'],
  ['WA', '1234567', 'A234567', 'AB123456', 'AB12345'],
])('a licence of %s', (state, number, badNumber, card, badCard) => {
  expect([
    isValidAusLicence(number, state).isValid,
    isValidAusLicence(badNumber, state).isValid,
    isValidAusLicenceCardNumber(card, state).isValid,
    isValidAusLicenceCardNumber(badCard, state).isValid,
  ]).toEqual([true, false, true, false]);
  expect(isValidAusLicence(badNumber, state).description).toMatch(`${state} licences must`);
});

test('without a known state or a country there is no rule to tell', () => {
  const refused = { isValid: false, description: '' };
  expect(isValidAusLicence('123456', 'constructor')).toEqual(refused);
  expect(isValidAusLicenceCardNumber('123456')).toEqual(refused);
  expect(isValidPassportNumber('A1234567', '')).toEqual(refused);
});

test('a licence of New Zealand', () => {
  expect(['ab123456', 'A1234567'].map(text => isValidNZLicence(text).isValid)).toEqual([
    true,
    false,
  ]);
  expect(['1a2', '1_2'].map(text => isValidNZLicenceVersion(text).isValid)).toEqual([true, false]);
});

test.each([
  ['AU', 'A1234567', true],
  ['AU', 'AB123456', false],
  ['NZ', 'AB123456', true],
  ['NZ', 'A1234567', true],
  ['NZ', 'A123456', false],
  ['NZ', 'AB1234567', false],
  ['FR', 'A2345678901234', true],
  ['FR', 'A23456789012345', false],
])('a passport of %s numbered %s', (country, number, isValid) => {
  expect(isValidPassportNumber(number, country).isValid).toBe(isValid);
});

test.each([
  ['15/06/2008', ''],
  ['16/06/2008', 'You must be 18 or older to use Lumora.'],
  ['01/01/2030', 'You must be 18 or older to use Lumora.'],
  ['16/06/1915', ''],
  ['15/06/1915', 'You must be under 110 to use Lumora.'],
  ['31/02/1990', 'Please enter a valid date.'],
  ['1/12/1990', 'Please enter a valid date.'],
])('born on %s', (dob, description) => {
  expect(isValidDob(dob)).toEqual({ isValid: !description, description });
});

test('a passport that expires today is past', () => {
  expect(isValidExpiryDate('15/06/2026').isValid).toBe(false);
  expect(isValidExpiryDate('16/06/2026').isValid).toBe(true);
});

test.each([
  ["Zoë O'Neil-Łuk", 'givenNames', true],
  ['', 'otherGivenNames', true],
  ['', 'lastName', false],
  ['USER', 'givenNames', false],
  [' Ann', 'givenNames', false],
  ['Ann2', 'otherGivenNames', false],
] as const)('the name "%s" as %s', (name, field, isValid) => {
  expect(isValidName(name, field).isValid).toBe(isValid);
});

test.each([
  ['ES', '12345678z', '', ''],
  ['ES', 'Y1234567X', '', ''],
  ['ES', 'K1234567L', '', ''],
  ['ES', 'A58818501', '', ''],
  ['ES', 'Q2826000H', '', ''],
  ['ES', 'Q28260008', '', 'Invalid National ID'],
  ['ES', '12345678A', '', 'Invalid National ID'],
  ['ES', '', '', 'We need your National ID'],
  ['IT', 'rssmra85t10a562s', '10/12/1985', ''],
  ['IT', 'RSSMRA85T10A56NH', '10/12/1985', ''],
  ['IT', 'RSSMRA85T10A562S', '11/12/1985', 'Invalid National ID'],
  ['IT', 'RSSMRA85T10A562T', '10/12/1985', 'Invalid National ID'],
  // A woman over a hundred.
  ['IT', 'RSSMRA20T50A562D', '10/12/1920', ''],
  // No such place of birth.
  ['IT', 'RSSMRA85T10Y999R', '10/12/1985', 'Invalid National ID'],
  ['IT', 'RSSMRA85T10A562S', '', 'We need your date of birth'],
  ['FR', 'anything', '', ''],
])('the national id of %s %s, born %s', (country, id, dob, complaint) => {
  expect(isValidNationalId(country, id, dob)).toEqual({
    isValid: !complaint,
    description: expect.stringContaining(complaint),
  });
});

test.each([
  ['US', '94103', /^valid$/],
  ['US', '9410', /valid zip code/],
  ['US', '00601', /US Territories/],
  ['US', '96799', /US Territories/],
  ['US', '96910', /US Territories/],
  ['US', '00501', /^valid$/],
  ['FR', '96910', /^valid$/],
])('the postcode of %s %s', (country, postcode, verdict) => {
  const { isValid, description } = isValidZipcode(postcode, country);
  expect(isValid ? 'valid' : description).toMatch(verdict);
});

test('an amount has two decimals at most, after a point', () => {
  const typed = ['10', '10.5', '10.55', '10.', '.5', '10.555', '1,5', ''];
  expect(typed.filter(isValidDecimalNumber)).toEqual(['10', '10.5', '10.55']);
});
