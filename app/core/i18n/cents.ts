import type { Money, MoneyText } from './money';

/** A number of a record, or a decimal text of an answer. */
type Amount = number | string;

/** Half a cent rounds away from zero. What is no amount, an empty text too, gives NaN. */
export const toCents = (amount: Amount) => {
  const value = typeof amount === 'number' ? amount : Number.parseFloat(amount);
  // 1.005 * 100 is 100.49999999999999.
  const cents = Math.round(Number((Math.abs(value) * 100).toPrecision(15)));
  return value < 0 && cents > 0 ? -cents : cents;
};

export const roundToCents = (amount: Amount) => toCents(amount) / 100;

/** One amount that isn't known makes the sum NaN. */
export const sumAmounts = (amounts: readonly Amount[]) =>
  amounts.reduce<number>((cents, amount) => cents + toCents(amount), 0) / 100;

export const subtractAmount = (from: Amount, amount: Amount) =>
  (toCents(from) - toCents(amount)) / 100;

/** For the body of a request. */
export const toMoneyText = ({ amount, currency }: Money): MoneyText => ({
  amount: roundToCents(amount).toFixed(2),
  currency,
});
