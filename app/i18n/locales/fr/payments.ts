import type { LocaleTable } from '../LocaleTable';

export const payments: LocaleTable = {
  toast: {
    'preferred-success': 'Votre moyen de paiement préféré est désormais {{paymentMethod}}',
    failed:
      'Désolés, nous ne pouvons pas traiter cette demande pour le moment. Veuillez réessayer plus tard.',
    'remove-success': 'Vous avez supprimé {{paymentMethod}}',
  },
  methodSelect: {
    title: 'Quel moyen de paiement\u00a0?',
    addBank: 'Compte courant',
    'addBank-alt': 'Compte bancaire',
    addCard: 'Carte de débit ou de crédit',
  },
};
