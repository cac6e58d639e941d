/*
 * Holds French Canadian text for a notification inbox: its empty state, its loading buttons and
 * short message ages.
 */
import type { LocaleTable } from '../LocaleTable';

/**
 * Each age unit takes a number already converted to that unit: 3 under hours gives "3 h". The
 * no-break space keeps figure and unit together. Units go from weeks straight to years, and
 * "an(s)" serves both singular and plural.
 */
export const inbox: LocaleTable = {
  notifications: {
    noMessage: {
      title: 'Aucun message',
      subtitle:
        'Revenez ici pour voir les aubaines, les annonces et les nouvelles de vos commandes.',
    },
    loadMore: 'En voir plus',
    tryAgain: 'Réessayer',
  },
  age: {
    minutes: '{{number}}\u00a0min',
    hours: '{{number}}\u00a0h',
    days: '{{number}}\u00a0j',
    weeks: '{{number}}\u00a0sem.',
    years: '{{number}}\u00a0an(s)',
  },
};
