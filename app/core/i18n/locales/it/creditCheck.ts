/*
 * Gives the Italian wording of a prompt asking for consent to look up credit information: the
 * benefits, two headlines, the explanation, the button and the legal line beneath it.
 */
import type { LocaleTable } from '../LocaleTable';

/**
 * In buttonSubtext the link targets are the placeholders termsOfServiceUrl and privacyPolicyUrl,
 * so their names and the surrounding anchor tags must survive any rewording or the links lose
 * their destinations.
 */
export const creditCheck: LocaleTable = {
  optIn: {
    features: {
      1: 'Un importo disponibile su misura per te',
      2: 'Nessun effetto sul tuo punteggio di credito',
      3: 'Approvazioni più rapide',
    },
    headline: {
      main: 'Stiamo aggiornando il tuo account ',
    },
    secondSheetHeadline: {
      main: 'Accetta l’aggiornamento per continuare lo shopping',
    },
    body: {
      main: 'Per offrirti l’importo migliore, ci serve il tuo consenso a consultare le tue informazioni creditizie. Non influirà sul tuo punteggio di credito.',
    },
    button: {
      main: 'Accetta l’aggiornamento',
    },
    buttonSubtext:
      'Accetto le <a href={{termsOfServiceUrl}}><b>Condizioni d’uso</b></a> e l’<a href={{privacyPolicyUrl}}><b>Informativa sulla privacy</b></a>, compreso l’invio di SMS e comunicazioni elettroniche, e autorizzo {{appName}} e le sue banche partner a ottenere e usare le mie informazioni creditizie.',
  },
};
