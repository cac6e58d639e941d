/*
 * Holds the Italian favourites labels and the message confirming a saved shop.
 */
import type { LocaleTable } from '../LocaleTable';

export const favorites: LocaleTable = {
  labels: {
    heart: 'Preferito',
    planBudget: 'pianifica il budget',
  },
  wishlists: {
    favoriteStoreAdded: 'Negozio aggiunto ai preferiti',
  },
};
