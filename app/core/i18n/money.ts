import {
  CURRENCY_CODE_BY_COUNTRY_CODE,
  CURRENCY_SYMBOL_BY_CURRENCY_CODE,
} from '#/core/constants/currencies';
import { getCurrentLocale } from '#/core/requests/context';

/** As the back-ends send and take it: the amount is a decimal text. */
export interface MoneyText {
  amount: string;
  currency: string;
}

/** As the app holds it. */
export interface Money {
  amount: number;
  currency: string;
}

/** Either of the two, or one that isn't known yet. */
export interface MoneyToShow {
  amount?: number | string | null;
  currency?: string | null;
}

const SYMBOLS: Partial<Record<string, string>> = CURRENCY_SYMBOL_BY_CURRENCY_CODE;
const CURRENCIES: Partial<Record<string, string>> = CURRENCY_CODE_BY_COUNTRY_CODE;

const formatters = new Map<string, Intl.NumberFormat>();

/** Formatters are slow to make on devices, and lists need one for every row. */
const getFormatter = (options: Intl.NumberFormatOptions) => {
  const locale = getCurrentLocale() ?? 'en';
  const key = [locale, ...Object.values(options)].join();
  const known = formatters.get(key);
  if (known) return known;
  const formatter = new Intl.NumberFormat(locale, options);
  formatters.set(key, formatter);
  return formatter;
};

export const getCurrencySymbolByCurrency = (currency: string) => SYMBOLS[currency];

export const getCurrencySymbol = (country: string) => SYMBOLS[CURRENCIES[country] ?? ''];

/** An amount or a currency that can't be shown gives the symbol and "-". */
export const formatMoney = ({ amount, currency }: MoneyToShow, wholeUnits = false) => {
  const value = amount === undefined ? NaN : Number(amount);
  const fallback = `${SYMBOLS[currency ?? ''] ?? ''}-`;
  if (!currency || !Number.isFinite(value)) return fallback;
  try {
    const minimumFractionDigits = wholeUnits ? 0 : 2;
    return getFormatter({ style: 'currency', currency, minimumFractionDigits }).format(value);
  } catch {
    return fallback;
  }
};

export const formatNumber = (value: number, options: Intl.NumberFormatOptions = {}) =>
  getFormatter(options).format(value);

/** For texts that hold the currency's sign themselves: "1 234,50". */
export const formatAmount = (amount: number) =>
  formatNumber(amount, { minimumFractionDigits: 2, maximumFractionDigits: 2 });

/** The first formatter of all loads the locale's data, which takes several frames. */
export const warmUpMoney = () => void formatMoney({ amount: 0, currency: 'USD' });

export const formatNumberAsMoney = (amount: unknown, country?: string | null, wholeUnits = false) =>
  typeof amount === 'number' && country
    ? formatMoney({ amount, currency: CURRENCIES[country] }, wholeUnits)
    : null;

/** The merchant's own amount of an order in a foreign currency: "($100.00 USD @ 1.35)". */
export const formatAmountWithExchangeRate = (
  amount: number | string,
  currency: string,
  rate: number | string,
  squareBrackets = false,
) => {
  const text = `${SYMBOLS[currency] ?? ''}${amount} ${currency} @ ${rate}`;
  return squareBrackets ? `[${text}]` : `(${text})`;
};

export const centsToDollarsString = (cents: number) => (cents / 100).toFixed(2);

export const numberWithCommas = (value: number) =>
  String(value).replace(/\B(?=(\d{3})+(?!\d))/g, ',');

export const getWholeNumber = (value: number) => Math.max(Math.floor(value), 0);
