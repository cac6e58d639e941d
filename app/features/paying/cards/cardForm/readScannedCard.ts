import type { ScannedCard } from '#/platform/paying/cardScanner';
import type { CardParams } from '../types';
import { toBaseCardNumber } from './cardFormHelpers';

interface ScannedParams extends CardParams {
  /** YYYY/MM. */
  expiry?: string;
}

const toTwoDigits = (value?: string | number) =>
  Number(value) > 0 ? String(Number(value)).slice(-2).padStart(2, '0') : undefined;

/** What a scan puts in the place of all that was typed. */
export const readScannedCard = (card: ScannedCard, isNumberNeeded: boolean): ScannedParams => {
  if (!card.number && isNumberNeeded) throw new Error('Card number is empty');
  const month = toTwoDigits(card.expiryMonth);
  const year = toTwoDigits(card.expiryYear);
  return {
    cardNumber: toBaseCardNumber(card.number),
    cardHolderName: card.cardholderName,
    cardSecurityCode: card.cvc,
    cardExpiryMonth: month,
    cardExpiryYear: year,
    expiry: month && year ? `20${year}/${month}` : undefined,
    usedOCR: true,
  };
};
