import type { LocaleTable } from '../LocaleTable';

export const productCollection: LocaleTable = {
  updatedBadge: 'Aggiornata',
  seeAll: 'Vedi tutto',
  productCount: {
    one: '{{count}} prodotto',
    other: '{{count}} prodotti',
  },
  collectionCount: {
    one: '{{count}} collezione',
    other: '{{count}} collezioni',
  },
};
