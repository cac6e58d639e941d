import cardValidator from 'card-validator';

import { CARD_BRAND_NAMES } from '#/core/constants/payments';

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
