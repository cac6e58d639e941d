import { MAX_CVV_AMEX_LENGTH, MAX_CVV_LENGTH } from '#/core/constants/limits';
import { t } from '#/core/i18n/I18n';
import type { BillingAddress } from '#/features/account/address/types';
import type { ValidationResult } from '#/features/comingIn/idCheck/types';
import type { CardConfigurationEntry, TokenizeParams } from './types';

// For a card that is about to be sent. The fields of the form are checked by `cardForm/fieldChecks.ts`.

type Card = TokenizeParams | null | undefined;

const VALID: ValidationResult = { isValid: true };

const invalid = (id: string, values?: Record<string, string>): ValidationResult => ({
  isValid: false,
  description: t(`cards.cardValidators.${id}`, values),
});

/** A card number typed into a name or an address would be stored outside the vault. */
const isPanLike = (text?: string | null) => /(?:\d *){12}/.test(text ?? '');

export const luhnCheck = (text: string): boolean => {
  if (/[^\d\s-]/.test(text)) return false;
  const digits = (text.match(/\d/g) ?? []).map(Number).toReversed();
  const sum = digits.reduce((total, digit, place) => {
    const value = place % 2 ? digit * 2 : digit;
    return total + (value > 9 ? value - 9 : value);
  }, 0);
  return sum % 10 === 0;
};

const matches = (regex: string, cardNumber: string) => {
  try {
    return new RegExp(regex).test(cardNumber);
  } catch {
    return false;
  }
};

/** The first entry that recognises the number decides. A valid number's brand code comes as `extraData`. */
export const validateCardNumber = (
  card: Card,
  configuration: readonly CardConfigurationEntry[],
): ValidationResult & { extraData?: string } => {
  const cardNumber = card?.cardNumber;
  if (!cardNumber) return invalid('validateCardNumber.empty');
  const scheme = configuration.find(({ regex }) => matches(regex, cardNumber));
  return scheme?.supported && luhnCheck(cardNumber)
    ? { ...VALID, extraData: scheme.name }
    : invalid('validateCardNumber.invalid');
};

export const validateCardName = (card: Card): ValidationResult => {
  if (!card?.cardHolderName) return invalid('validateCardName.empty');
  return isPanLike(card.cardHolderName) ? invalid('validateCardName.invalid') : VALID;
};

/** A card is good through the month that it names. */
export const validateCardExpiry = (card: Card): ValidationResult => {
  if (!card?.cardExpiryMonth || !card.cardExpiryYear) return invalid('validateCardExpiry.empty');
  const { cardExpiryMonth: month, cardExpiryYear: year } = card;
  const isReadable = /^(0[1-9]|1[0-2])-\d\d$/.test(`${month}-${year}`);
  // Months count from 0, so this is the first day after the card's last month.
  return isReadable && new Date(2000 + Number(year), Number(month)).getTime() > Date.now()
    ? VALID
    : invalid('validateCardExpiry.invalid');
};

export const validateCardCvv = (
  card?: (TokenizeParams & { brand?: string }) | null,
): ValidationResult => {
  if (!card?.cardSecurityCode) return invalid('validateCardCvv.empty');
  const isAmex = card.brand === 'AMEX';
  return card.cardSecurityCode.length === (isAmex ? MAX_CVV_AMEX_LENGTH : MAX_CVV_LENGTH)
    ? VALID
    : invalid(isAmex ? 'validateCardCvv.amex' : 'validateCardCvv.default');
};

export const validateBillingAddress = (address: BillingAddress): ValidationResult => {
  const { street1, street2, city, postcode, state, country } = address;
  if (!street1) return invalid('validateBillingAddress.street');
  if (!city) return invalid('validateBillingAddress.city');
  if (!postcode) return invalid('validateBillingAddress.postcode');
  if (!state) {
    const name = t(`cards.billingAddressForm.${country === 'GB' ? 'county' : 'state'}`);
    return invalid('validateBillingAddress.state', { state: name });
  }
  if (isPanLike(street1)) return invalid('validateBillingAddress.invalidStreet');
  if (isPanLike(street2)) return invalid('validateBillingAddress.invalidStreet2');
  if (isPanLike(city)) return invalid('validateBillingAddress.invalidCity');
  return VALID;
};
