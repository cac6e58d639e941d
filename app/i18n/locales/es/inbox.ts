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
};
