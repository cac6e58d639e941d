import type { LocaleTable } from '../LocaleTable';

export const address: LocaleTable = {
  searching: 'Recherche...',
  noMatchesFound: 'Aucun résultat.',
  searchInput: {
    placeholder: 'Adresse de livraison',
    clear: 'Effacer l’adresse',
  },
  blueLink: {
    manual: 'Saisir l’adresse moi-même',
    search: 'Rechercher une adresse',
  },
  searchContainer: {
    errors: {
      search: 'La recherche n’a pas abouti, veuillez réessayer',
      fetch: 'Nous n’avons pas pu charger cette adresse, veuillez réessayer',
    },
  },
  validator: {
    description: 'Désolés, nous n’acceptons pas les boîtes postales.',
  },
};
