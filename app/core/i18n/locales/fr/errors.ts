/*
 * Collects short French error messages for general failures, rate limiting, a lost connection and
 * an unsupported card type. The general ones are interchangeable in meaning but differ in tone and
 * punctuation, and only the card message needs a value filled in.
 */
import type { LocaleTable } from '../LocaleTable';

/**
 * default, default2, default3 and default4 are separate keys with different wording, not a
 * fallback chain within this table. tooManyRequests tells the user to wait one minute, so that
 * text depends on how long requests are really held back. Of these strings, only default3 and
 * noConnection end with a full stop.
 */
export const errors: LocaleTable = {
  default: 'Désolés, nous avons rencontré un problème',
  default2: 'Désolés, nous n’avons pas pu traiter votre demande',
  default3: 'Désolés, un problème est survenu.',
  default4: 'Le problème vient de chez nous. Réessayons',
  whoops: 'Oups',
  tooManyRequests: 'Vous avez effectué trop de demandes, réessayez dans une minute',
  noConnection: 'La connexion Internet a été interrompue.',
  amexNotEligible: 'American Express n’est pas accepté avec {{appName}}',
};
