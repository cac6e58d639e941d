import { setLocale } from '#/core/i18n/locale';
import {
  validateCardHolderName,
  validateCardNumber,
  validateCvv,
  validateExpiryDate,
} from './fieldChecks';

beforeAll(() => setLocale('en-US'));

const VISA = '4242424242424242';
const AMEX = '378282246310005';
const nextYear = String(new Date().getFullYear() + 1).slice(2);

const REQUIRED = /required/;
const WRONG = /not a valid|invalid|in the future|must be/;
const RIGHT = /^null$/;

test.each([
  [validateCardNumber, [''], REQUIRED],
  [validateCardNumber, [VISA], RIGHT],
  [validateCardNumber, ['4242424242424241'], WRONG],
  [validateCardNumber, ['4242'], WRONG],
  [validateCardHolderName, [undefined], REQUIRED],
  [validateCardHolderName, ["Zoë O'Neill-Smith"], RIGHT],
  [validateCardHolderName, [VISA], WRONG],
  [validateExpiryDate, [''], REQUIRED],
  [validateExpiryDate, [`12/${nextYear}`], RIGHT],
  [validateExpiryDate, ['01/20'], WRONG],
  [validateExpiryDate, ['12/3'], WRONG],
  [validateCvv, ['', VISA], REQUIRED],
  [validateCvv, ['123', VISA], RIGHT],
  [validateCvv, ['1234', VISA], WRONG],
  [validateCvv, ['1234', AMEX], RIGHT],
  [validateCvv, ['123', AMEX], WRONG],
])('%p %j: %s', (validate, values, message) => {
  const [value, cardNumber] = values;
  expect(String(validate(value, cardNumber))).toMatch(message);
});
