/*
 * Italian texts for the notification inbox, including its empty state and short message ages. A
 * number of 5 under minutes gives "5 min", held together by a non-breaking space; the units go
 * from weeks straight to years.
 */
import type { LocaleTable } from '../LocaleTable';

export const inbox: LocaleTable = {
  notifications: {
    noMessage: {
      title: 'Nessun messaggio',
      subtitle: 'Qui troverai offerte, annunci e aggiornamenti sui tuoi ordini.',
    },
    loadMore: 'Mostra altri',
    tryAgain: 'Riprova',
  },
  age: {
    minutes: '{{number}}\u00a0min',
    hours: '{{number}}\u00a0h',
    days: '{{number}}\u00a0g',
    weeks: '{{number}}\u00a0sett.',
    years: '{{number}}\u00a0a',
  },
};
