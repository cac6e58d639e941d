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
  container: {
    clientSideValidation: 'Veuillez vérifier le code de sécurité de la carte sélectionnée.',
    confirm: 'Confirmer',
    submitPayment: 'Effectuer le paiement',
    issueText:
      'Cet appareil ne prend pas en charge Apple\u00a0Pay. Choisissez un autre mode de paiement, si vous en avez un, ou utilisez un appareil compatible avec Apple\u00a0Pay.',
    paymentMethodsTab: 'Modes de paiement',
    newCardTabNew: 'Nouveau mode',
    addPaymentMethod: 'Ajouter ce mode de paiement',
    changePaymentMethod: 'Changer de mode de paiement',
    upcomingPayments: 'Pour les prochains paiements de cette commande.',
    or: 'ou',
    addBankAccount: 'Ajouter un compte-chèques',
    'addBankAccount-alt': 'Ajouter un compte bancaire',
    onlyDebitAccepted: "Ce type de commande n'accepte que les cartes de débit.",
  },
};
