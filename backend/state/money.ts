import type { Consumer } from './consumers';

export interface Money {
  amount: string;
  currency: string;
}

const CURRENCIES: Record<string, string> = {
  AU: 'AUD',
  NZ: 'NZD',
  US: 'USD',
  CA: 'CAD',
  GB: 'GBP',
  FR: 'EUR',
  IT: 'EUR',
  ES: 'EUR',
};

export const currencyOfCountry = (countryCode: string) => CURRENCIES[countryCode] ?? 'USD';

// State counts in cents; only answers hold decimal texts.
export const toMoney = (cents: number, currency: string): Money => ({
  amount: (cents / 100).toFixed(2),
  currency,
});

export const moneyOf = (consumer: Consumer, cents: number) =>
  toMoney(cents, currencyOfCountry(consumer.countryCode));

export const toCents = (amount: string | number) => Math.round(Number(amount) * 100);

/** Parts that add up to the total; the first ones take what can't be divided. */
export const splitEvenly = (cents: number, count: number) =>
  Array.from(
    { length: count },
    (_, index) => Math.floor(cents / count) + (index < cents % count ? 1 : 0),
  );
