import type { LocaleTable } from '../LocaleTable';

export const sweepstakes: LocaleTable = {
  optInSuccess: 'Congratulations! You’ve successfully entered the sweepstakes.',
  duplicateEntry: 'You’ve already entered the sweepstakes.',
};
