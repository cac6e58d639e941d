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
    giftCards: 'Carte regalo',
  },
  productCollection: {
    empty: 'Nessun prodotto disponibile',
  },
};
