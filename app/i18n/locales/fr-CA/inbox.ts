import type { LocaleTable } from '../LocaleTable';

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
};
