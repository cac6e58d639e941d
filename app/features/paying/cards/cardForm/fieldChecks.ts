import cardValidator from 'card-validator';

import { MAX_CVV_AMEX_LENGTH, MAX_CVV_LENGTH } from '#/core/constants/limits';
import { CARD_BRAND_NAMES } from '#/core/constants/payments';
import { t } from '#/core/i18n/I18n';
import { detectCardBrand } from './cardFormHelpers';

// For the fields of the form. A card that is about to be sent is checked by `cardValidators.ts`.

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
