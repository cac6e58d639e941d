import { isValidDecimalNumber } from '#/core/helpers/validators/isValidDecimalNumber';

export const MINIMUM_CONTRIBUTION = 2;

export interface AmountEntry {
  text: string;
  showError: boolean;
  canPay: boolean;
}

export const EMPTY_ENTRY: AmountEntry = { text: '', showError: false, canPay: false };

/** The field after a change of its text. A change that can't lead to an amount is refused. */
export const enterAmount = (entry: AmountEntry, typed: string): AmountEntry => {
  // The decimal key of French, Italian and Spanish keypads is a comma.
  const text = typed.replace(',', '.');
  const isUnfinished = text === '' || text.endsWith('.');
  if (!isUnfinished && !isValidDecimalNumber(text)) return entry;

  const isEnough = Number.parseFloat(text) >= MINIMUM_CONTRIBUTION;
  return { text, showError: !isEnough, canPay: isEnough && !isUnfinished };
};
