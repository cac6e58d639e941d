import { setLocale } from '#/core/i18n/locale';
import {
  luhnCheck,
  validateBillingAddress,
  validateCardCvv,
  validateCardExpiry,
  validateCardName,
  validateCardNumber,
} from './cardValidators';

beforeAll(() => setLocale('en-US'));
afterEach(() => jest.useRealTimers());

const VISA = { name: 'VISA', regex: '^4', supported: true };
const NOT_VALID = { isValid: false, description: 'This is not a valid card number' };

test.each([
  ['4242424242424242', [VISA], { isValid: true, extraData: 'VISA' }],
  ['4242424242424241', [VISA], NOT_VALID],
  ['4242424242424242', [], NOT_VALID],
  ['4242424242424242', [{ name: 'OTHER', regex: '42', supported: false }, VISA], NOT_VALID],
  [
    '4242424242424242',
    [{ name: 'BROKEN', regex: '(', supported: true }, VISA],
    { isValid: true, extraData: 'VISA' },
  ],
  ['', [VISA], { isValid: false, description: 'Card number is required' }],
])('the number %j under %j', (cardNumber, configuration, result) => {
  expect(validateCardNumber({ cardNumber }, configuration)).toEqual(result);
});

test.each([
  ['3782 822463-10005', true],
  ['5555555555554444', true],
  ['5555555555554445', false],
  ['4242424242424242x', false],
])('the checksum of %s holds: %s', (text, holds) => {
  expect(luhnCheck(text)).toBe(holds);
});

test.each([
  ['Jo 4 2 4 2 4 2 4 2  4 2 4 2', false],
  ['4242-4242-4242-4242', true],
  ['Jo 12345678901', true],
])('the name %s is valid: %s', (cardHolderName, isValid) => {
  expect(validateCardName({ cardHolderName }).isValid).toBe(isValid);
});

test.each([
  ['03', '27', true],
  ['02', '27', false],
  ['12', '26', false],
  ['01', '28', true],
  ['13', '30', false],
  ['1', '3x', false],
])(
  'on the last evening of March 2027, %s/%s is valid: %s',
  (cardExpiryMonth, cardExpiryYear, isValid) => {
    jest.useFakeTimers({ now: new Date(2027, 2, 31, 23, 59) });
    expect(validateCardExpiry({ cardExpiryMonth, cardExpiryYear }).isValid).toBe(isValid);
  },
);

test.each([
  ['AMEX', '123', 'Security code must be four digits'],
  ['AMEX', '1234', undefined],
  ['VISA', '1234', 'Security code must be three digits'],
  [undefined, '123', undefined],
])('a card of %s with the code %s: %s', (brand, cardSecurityCode, description) => {
  expect(validateCardCvv({ brand, cardSecurityCode }).description).toBe(description);
});

const PAN = '4242 4242 4242 4242';

test.each([
  [{}, undefined],
  [{ street1: '', city: '' }, 'Address line 1 is required'],
  [{ city: null, postcode: '' }, 'City is required'],
  [{ state: '' }, 'State is required'],
  [{ state: '', country: 'GB' }, 'County is required'],
  [{ street1: PAN }, 'Address line 1 contains invalid characters'],
  [{ street2: PAN }, 'Address line 2 contains invalid characters'],
  [{ city: PAN }, 'City contains invalid characters'],
])('an address with %j: %s', (change, description) => {
  const address = {
    street1: 'Flat 12',
    city: 'Reno',
    state: 'NV',
    postcode: '89501',
    country: 'US',
  };
  expect(validateBillingAddress({ ...address, ...change }).description).toBe(description);
});
