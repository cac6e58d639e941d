/*
 * Supplies the Italian wording for address search: prompts, the switch between searching and
 * manual entry, failures and the refusal of PO boxes.
 */
import type { LocaleTable } from '../LocaleTable';

/**
 * Error texts are separate for a failed search and a failed address load.
 */
export const address: LocaleTable = {
  searching: 'Ricerca in corso...',
  noMatchesFound: 'Nessun risultato.',
  searchInput: {
    placeholder: 'Indirizzo di consegna',
    clear: 'Cancella l’indirizzo',
  },
  blueLink: {
    manual: 'Inserisci l’indirizzo a mano',
    search: 'Cerca un indirizzo',
  },
  searchContainer: {
    errors: {
      search: 'La ricerca non è riuscita, riprova',
      fetch: 'Non è stato possibile caricare l’indirizzo, riprova',
    },
  },
  validator: {
    description: 'Le caselle postali non sono accettate.',
  },
};
