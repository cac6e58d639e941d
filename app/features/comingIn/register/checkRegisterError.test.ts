import { checkRegisterError } from './checkRegisterError';

const DETAILS = { givenNames: 'Mario', surname: 'Rossi', dob: '10/12/1985' };

test.each([
  ['AU', { otherGivenNames: '' }, undefined],
  ['AU', { givenNames: ' ', surname: '' }, 'no_given_names'],
  ['AU', { givenNames: 'M4rio' }, 'invalid_given_names'],
  ['AU', { otherGivenNames: '2', surname: '' }, 'invalid_other_given_names'],
  ['AU', { surname: undefined }, 'no_surname'],
  ['AU', { surname: 'Registered' }, 'invalid_surname'],
  ['IT', { dob: '' }, 'no_dob'],
  ['IT', { dob: '10/12/85' }, 'invalid_date'],
  ['IT', {}, 'no_national_id'],
  ['IT', { isUpdating: true }, undefined],
  ['IT', { nationalId: 'RSSMRA85T10A562S' }, undefined],
  ['IT', { nationalId: 'RSSMRA85T10A562S', dob: '11/12/1985' }, 'invalid_national_id'],
  ['ES', { nationalId: '12345678A' }, 'invalid_national_id'],
] as const)('in %s, %j gives %s', (country, change, code) => {
  expect(checkRegisterError({ ...DETAILS, ...change }, country)).toBe(code);
});
