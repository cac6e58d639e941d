/*
 * Italian wording for the in-app browser: a page load error, labels for its controls, and captions
 * for the available amount, in general and in three instalments.
 */
import type { LocaleTable } from '../LocaleTable';

export const inAppBrowser: LocaleTable = {
  pageError: 'Impossibile caricare questa pagina.',
  labels: {
    back: 'Pagina precedente',
    forward: 'Pagina successiva',
    menu: 'Menu del browser',
    close: 'Chiudi il browser',
    loading: 'Caricamento della pagina',
    howItWorks: 'Come funziona',
  },
  inStore: 'In negozio',
  availableToSpend: {
    text: 'Importo disponibile',
    payin4Text: 'Disponibile in 3\u00a0rate',
  },
};
