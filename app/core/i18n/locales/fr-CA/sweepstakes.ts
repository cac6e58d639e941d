/*
 * Canadian French replies to a contest entry: accepted, or already entered.
 */
import type { LocaleTable } from '../LocaleTable';

export const sweepstakes: LocaleTable = {
  optInSuccess: 'Félicitations! Votre participation au concours est enregistrée.',
  duplicateEntry: 'Vous participez déjà au concours.',
};
