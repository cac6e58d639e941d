/*
 * Gives the French labels for favourites and the confirmation shown when a store is added.
 */
import type { LocaleTable } from '../LocaleTable';

export const favorites: LocaleTable = {
  labels: {
    heart: 'Favori',
    planBudget: 'planifier un budget',
  },
  wishlists: {
    favoriteStoreAdded: 'Magasin ajouté aux favoris',
  },
};
