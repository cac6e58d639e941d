import type { LocaleTable } from '../LocaleTable';

export const payments: LocaleTable = {
  toast: {
    'preferred-success': 'Votre mode de paiement préféré est maintenant {{paymentMethod}}',
    failed:
      'Désolés, nous ne pouvons pas traiter cette demande pour le moment. Veuillez réessayer plus tard.',
    'remove-success': 'Vous avez supprimé {{paymentMethod}}',
  },
  methodSelect: {
    title: 'Quel mode de paiement?',
    addBank: 'Compte chèques',
    'addBank-alt': 'Compte bancaire',
    addCard: 'Carte de débit ou de crédit',
  },
};
