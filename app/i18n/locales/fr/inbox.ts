/*
 * Supplies French text for the notification inbox, covering its empty state, loading more and
 * retrying.
 */
import type { LocaleTable } from '../LocaleTable';

export const inbox: LocaleTable = {
  notifications: {
    noMessage: {
      title: 'Aucun message',
      subtitle: 'Retrouvez ici les bons plans, les annonces et le suivi de vos commandes.',
    },
    loadMore: 'Afficher plus',
    tryAgain: 'Réessayer',
  },
};
