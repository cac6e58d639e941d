/*
 * Collects French Canadian error messages, from general failures to rate limiting, a lost
 * connection and a card brand that is not accepted.
 */
import type { LocaleTable } from '../LocaleTable';

/**
 * The default variants differ in wording and in closing punctuation, so swapping one for another
 * changes what is displayed. Only amexNotEligible carries a placeholder; the rest are complete as
 * written.
 */
export const errors: LocaleTable = {
  default: 'Désolé, un problème est survenu',
  default2: "Désolé, nous n'avons pas pu traiter votre demande",
  default3: "Désolé, quelque chose n'a pas fonctionné.",
  default4: "Quelque chose n'a pas fonctionné de notre côté. Essayons de nouveau",
  whoops: 'Oups',
  tooManyRequests: 'Vous avez fait trop de demandes. Réessayez dans une minute',
  noConnection: 'La connexion Internet a été perdue.',
  amexNotEligible: "American Express n'est pas accepté avec {{appName}}",
};
