import { getAddressConfig } from './addressConfig';
import { addressFormat, getAddressShortDescription, getPartOfFullAddress } from './addressText';
import { mapToBillingAddress, mapToDeliveryAddress } from './mapAddress';

test.each([
  [
    { line1: '1 Main St', suburb: null, state: 'NY', postcode: '10001', countryCode: 'US' },
    {
      street1: '1 Main St',
      street2: '',
      city: 'NY',
      state: 'NY',
      postcode: '10001',
      country: 'US',
    },
  ],
  [
    { street1: '3 Mill Lane', street2: 'Flat 2', city: 'London', state: 'Kent' },
    { street1: '3 Mill Lane', street2: 'Flat 2', city: 'London', state: 'Kent', country: 'GB' },
  ],
  [
    { line1: '', street1: 'old', suburb: '', state: 'Kent' },
    { street1: '', street2: '', city: '', state: 'Kent', country: 'GB' },
  ],
] as const)('%j is billed as %j', (address, billing) => {
  expect(mapToBillingAddress(address, 'GB')).toEqual(billing);
});

test('a delivery address without a suburb goes to its town', () => {
  expect(mapToDeliveryAddress({ line1: '8 Ferry Road', state: 'Auckland' }, 'NZ')).toEqual({
    address1: '8 Ferry Road',
    address2: '',
    suburb: 'Auckland',
    state: 'Auckland',
    countryCode: 'NZ',
  });
});

test.each([
  [
    { line1: '1 Main St', suburb: 'Sydney', state: 'NSW', postcode: '2000' },
    '1 Main St, Sydney, NSW 2000',
  ],
  [{ line1: '1 Main St', suburb: null, state: 'NSW', postcode: '2000' }, '1 Main St, NSW 2000'],
  [
    { line1: '3 Mill Lane', state: 'London', postcode: 'N1 9GU' },
    '3 Mill Lane, London N1\u00a09GU',
  ],
  [{ line1: '1 Main St', suburb: 'Sydney', state: 'NSW', postcode: null }, 'the row'],
])('%j reads as "%s"', (address, text) => {
  const setText = jest.fn();
  addressFormat(address, 'the row', setText);
  expect(setText.mock.calls).toEqual([[text]]);
});

test('short texts keep the places of missing parts, and one piece at least', () => {
  expect(getAddressShortDescription({ line1: 'a', suburb: null, state: 'c' })).toBe('a, , c');
  expect([0, 2, 9].map(count => getPartOfFullAddress('a, b, c', count))).toEqual([
    'a',
    'a, b',
    'a, b, c',
  ]);
});

test('a country without rules of its own follows Australia', () => {
  expect(getAddressConfig('DE')).toEqual(getAddressConfig('AU'));
  expect(getAddressConfig('NZ')).toEqual({ ...getAddressConfig(), showAddressLine2: false });
});
