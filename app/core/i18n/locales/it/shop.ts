import type { LocaleTable } from '../LocaleTable';

export const shop: LocaleTable = {
  offer: {
    defaultOfferModalButton: 'Acquista ora',
  },
  header: {
    profile: 'Profilo',
  },
  categoryChips: {
    allCategories: 'Tutte le categorie',
    shopInStore: 'In negozio',
  },
  productCollection: {
    empty: 'Nessun prodotto disponibile',
  },
};
