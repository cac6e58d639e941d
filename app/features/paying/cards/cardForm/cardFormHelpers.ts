import cardValidator from 'card-validator';

import { MAX_CVV_AMEX_LENGTH, MAX_CVV_LENGTH } from '#/core/constants/limits';
import { CARD_BRAND_NAMES } from '#/core/constants/payments';
import { t } from '#/core/i18n/I18n';

const KNOWN_BRANDS = new Set<string>(Object.values(CARD_BRAND_NAMES));

/** The display name of the brand whose numbers begin so, or null. */
export const detectCardBrand = (cardNumber?: string): string | null => {
  const digits = toBaseCardNumber(cardNumber);
  if (!digits) return null;
  const candidates = cardValidator.creditCardType.default(digits);
  return candidates.find(({ niceType }) => KNOWN_BRANDS.has(niceType))?.niceType ?? null;
};

/** The scheme key of a display name. */
export const toBrandCode = (brandName?: string | null) =>
  Object.entries(CARD_BRAND_NAMES).find(([, name]) => name === brandName)?.[0];

export const toBaseCardNumber = (text?: string | null): string => (text ?? '').replace(/\D/g, '');

/** The digits in the groups in which they stand on the card. */
export const formatCardNumber = (text?: string | null, brandName?: string | null): string => {
  const digits = toBaseCardNumber(text);
  const groups =
    brandName === CARD_BRAND_NAMES.AMEX
      ? [digits.slice(0, 4), digits.slice(4, 10), digits.slice(10)]
      : (digits.match(/.{1,4}/g) ?? []);
  return groups.join(' ').trim();
};

interface Verdict {
  isValid: boolean;
  isPotentiallyValid: boolean;
}

const judge = (
  field: 'cardNumber' | 'cardHolderName' | 'expiryDate',
  value: string | undefined,
  check: (value: string) => Verdict,
): string | null => {
  if (!value) return t(`cards.validation.errors.${field}.empty`);
  const { isValid, isPotentiallyValid } = check(value);
  return isValid && isPotentiallyValid ? null : t(`cards.validation.errors.${field}.invalid`);
};

// Each gives the message for the consumer, or null for a valid value.

export const validateCardNumber = (cardNumber?: string) =>
  judge('cardNumber', cardNumber, value => cardValidator.number(value));

export const validateCardHolderName = (name?: string) =>
  judge('cardHolderName', name, value => cardValidator.cardholderName(value));

/** Takes MM/YY. */
export const validateExpiryDate = (expiry?: string) =>
  judge('expiryDate', expiry, value => cardValidator.expirationDate(value));

export const validateCvv = (code?: string, cardNumber?: string): string | null => {
  if (!code) return t('cards.validation.errors.cvv.empty');
  const isAmex = detectCardBrand(cardNumber) === CARD_BRAND_NAMES.AMEX;
  const length = isAmex ? MAX_CVV_AMEX_LENGTH : MAX_CVV_LENGTH;
  if (cardValidator.cvv(code, length).isValid) return null;
  return t(`cards.validation.errors.cvv.${isAmex ? 'lengthFour' : 'lengthThree'}`);
};
