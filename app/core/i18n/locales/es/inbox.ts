/*
 * Spanish texts for the message inbox and its compact ages.
 */
import type { LocaleTable } from '../LocaleTable';

export const inbox: LocaleTable = {
  notifications: {
    noMessage: {
      title: 'No hay mensajes',
      subtitle: 'Aquí verás ofertas, novedades y avisos sobre tus pedidos.',
    },
    loadMore: 'Cargar más',
    tryAgain: 'Inténtalo de nuevo',
  },
  age: {
    minutes: '{{number}}\u00a0min',
    hours: '{{number}}\u00a0h',
    days: '{{number}}\u00a0d',
    weeks: '{{number}}\u00a0sem.',
    years: '{{number}}\u00a0a',
  },
};
