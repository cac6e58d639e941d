import type { CountryCode } from './regions';

export const CURRENCIES = {
  AUD: 'AUD',
  CAD: 'CAD',
  GBP: 'GBP',
  EUR: 'EUR',
  NZD: 'NZD',
  USD: 'USD',
} as const;

type Currency = keyof typeof CURRENCIES;

export const CURRENCY_CODE_BY_COUNTRY_CODE: Record<CountryCode, Currency> = {
  AU: 'AUD',
  CA: 'CAD',
  GB: 'GBP',
  FR: 'EUR',
  IT: 'EUR',
  ES: 'EUR',
  NZ: 'NZD',
  US: 'USD',
};

export const CURRENCY_SYMBOL_BY_CURRENCY_CODE: Record<Currency, string> = {
  AUD: '$',
  CAD: '$',
  GBP: '£',
  EUR: '€',
  NZD: '$',
  USD: '$',
};
