import type { DatePiece } from './dateText';

export const PLACEHOLDER_IDS: Readonly<Record<DatePiece, string>> = {
  day: 'sharedComponents.validatedDateInput.dd',
  month: 'sharedComponents.validatedDateInput.mm',
  year: 'sharedComponents.validatedDateInput.yyyy',
};
