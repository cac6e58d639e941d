/*
 * Provides the French text for a notification inbox, including its empty state, its paging and
 * retry labels, and short labels for how old a message is. The age labels take a number that has
 * already been converted to the matching unit.
 */
import type { LocaleTable } from '../LocaleTable';

/**
 * Each age string is a number, a no-break space and a short unit, so a value of 3 gives '3 h'
 * under hours and '3 j' under days, without splitting across lines. The units go from weeks
 * straight to years, with no entry for months, so ages between them have to be expressed in one or
 * the other. 'an(s)' serves both singular and plural, which means no separate form has to be
 * chosen.
 */
export const inbox: LocaleTable = {
  notifications: {
    noMessage: {
      title: 'Aucun message',
      subtitle: 'Retrouvez ici les bons plans, les annonces et le suivi de vos commandes.',
    },
    loadMore: 'Afficher plus',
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
