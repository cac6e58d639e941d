import type { CardConfigurationEntry } from '#/features/paying/cards/types';

type BrandPattern = Pick<CardConfigurationEntry, 'name' | 'regex'>;

/** These know a brand by its first digits; the configuration may need the whole number. */
const FIRST_DIGITS: BrandPattern[] = [
  { name: 'VISA', regex: '^4' },
  { name: 'MASTERCARD', regex: '^5' },
  { name: 'AMEX', regex: '^3[47]' },
];

/** The scheme key. */
export const recogniseBrand = (cardNumber: string, configuration: BrandPattern[]) =>
  [...configuration, ...FIRST_DIGITS].find(({ regex }) => new RegExp(regex).test(cardNumber))?.name;

/** Null refuses the keystroke. */
export const acceptMonth = (typed: string) => {
  if (/^1[3-9]/.test(typed)) return null;
  return /^[2-9]$/.test(typed) ? `0${typed}` : typed;
};
