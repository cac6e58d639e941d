import type { LocaleTable } from '../LocaleTable';

export const sweepstakes: LocaleTable = {
  optInSuccess: 'Félicitations\u00a0! Votre participation au tirage au sort est enregistrée.',
  duplicateEntry: 'Vous participez déjà au tirage au sort.',
};
