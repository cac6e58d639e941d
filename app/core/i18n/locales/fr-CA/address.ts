/*
 * Supplies the Canadian French text for an address search: progress and empty-result messages, the
 * links between searching and manual entry, and errors for failed lookups or PO boxes.
 */
import type { LocaleTable } from '../LocaleTable';

/**
 * Strings containing an apostrophe take double quotes, so it needs no escape.
 */
export const address: LocaleTable = {
  searching: 'Recherche...',
  noMatchesFound: 'Aucun résultat.',
  searchInput: {
    placeholder: 'Adresse de livraison',
    clear: "Effacer l'adresse",
  },
  blueLink: {
    manual: "Entrer l'adresse moi-même",
    search: 'Rechercher une adresse',
  },
  searchContainer: {
    errors: {
      search: "La recherche n'a pas fonctionné. Veuillez réessayer",
      fetch: "Nous n'avons pas pu obtenir cette adresse. Veuillez réessayer",
    },
  },
  validator: {
    description: "Désolé, nous n'acceptons pas les cases postales.",
  },
};
