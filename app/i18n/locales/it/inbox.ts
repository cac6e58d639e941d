/*
 * Supplies the Italian inbox text: the empty state, plus the load-more and retry buttons.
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
};
