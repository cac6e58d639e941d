/*
 * Italian wording for the launch screen: account creation and sign-in buttons, error messages and
 * several sets of promotional taglines.
 */
import type { LocaleTable } from '../LocaleTable';

/**
 * Entries in taglines differ in shape: 2 is a plain string, while 0, 1 and 3 are objects of
 * numbered lines, so a reader must handle both. JavaScript lists integer-like keys first in
 * ascending order, so looping over taglines gives 0, 1, 2, 3 and then footnote and onboardingTaC,
 * whatever order they are written in. The last line of set 1 is a single space, not an empty
 * string.
 */
export const launch: LocaleTable = {
  createAnAccount: 'Crea un account',
  loginInstead: 'Ho già un account',
  register: 'Crea un account',
  login: 'Accedi',
  help: 'Aiuto',
  terms: 'Condizioni',
  defaultError: 'Non è stato possibile accedere.',
  postAuthFailed: 'Qualcosa è andato storto. Riprova.',
  taglines: {
    2: 'Salva i preferiti e crea liste dei desideri',
    footnote: 'Nessun costo se paghi puntualmente',
    onboardingTaC: 'Soggetto a condizioni e requisiti di idoneità. {{appName}} Finance Limited.',
    0: {
      0: 'Acquista ora.',
      1: 'Paga in 3 rate.',
      2: 'Sempre\nsenza interessi*.',
    },
    1: {
      0: 'I migliori brand,',
      1: 'online',
      2: ' ',
    },
    3: {
      title: 'Crea un account per sfruttare tutti i vantaggi di pagare con {{appName}}',
      0: 'Paga in 3 rate',
      1: 'Senza interessi',
      2: 'Registrati facilmente',
      3: 'Offerte esclusive',
    },
  },
  tagline: {
    1: 'Acquista ora. Paga dopo.',
    2: 'Sempre senza interessi*.',
  },
};
