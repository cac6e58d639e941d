import type { LocaleTable } from '../LocaleTable';

export const sweepstakes: LocaleTable = {
  optInSuccess: 'Congratulazioni! Ora partecipi al concorso.',
  duplicateEntry: 'Partecipi già al concorso.',
};
