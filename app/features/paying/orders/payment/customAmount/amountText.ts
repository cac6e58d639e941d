import { MINIMUM } from './customAmount';

const DELETE = '<';
const AT_MOST_CENTS = /^\d*(\.\d{0,2})?$/;
const DECIMAL = /^\d*\.?\d*$/;

/** The text after a key of the keypad, or nothing where the key is refused. */
export const pressKey = (text: string, key: string, maximum: number) => {
  if (key === DELETE) return text === '0' ? undefined : text.slice(0, -1) || '0';
  const candidate = text + key.replace(',', '.');
  if (!AT_MOST_CENTS.test(candidate) || !(Number(text) <= maximum)) return undefined;
  return candidate.replace(/^0+(?=\d)/, '');
};

/** "0", "0." and "0.0" are on their way to an amount, and no error yet. */
export const isOutOfBounds = (text: string, maximum: number) =>
  !(Number(text) <= maximum) || text === '0.00';

/** The amount of a text field, or nothing where it can't be paid. A point is taken in every language. */
export const readAmount = (text: string, separator: string, maximum: number) => {
  const decimal = text.replace(separator, '.');
  const amount = Number(decimal);
  return DECIMAL.test(decimal) && amount >= MINIMUM && amount <= maximum ? amount : undefined;
};
