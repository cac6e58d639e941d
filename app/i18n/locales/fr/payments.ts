/*
 * Supplies the French wording for managing payment methods: result toasts, the choice between bank
 * account and card, and the payment screen's buttons and notices. It is plain data typed as a
 * LocaleTable, with one exported object and no logic.
 */
import type { LocaleTable } from '../LocaleTable';

/**
 * Keys containing a hyphen, such as 'addBank-alt', must stay quoted to parse. The -alt entries
 * hold a second wording for the same action, "bancaire" in place of "courant", so edit the pair
 * together. The name inside {{paymentMethod}} is a slot, not French text, and must not be
 * translated.
 */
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
  container: {
    clientSideValidation: 'Veuillez vérifier le code de sécurité de la carte sélectionnée.',
    confirm: 'Confirmer',
    submitPayment: 'Valider le paiement',
    issueText:
      'Cet appareil ne prend pas en charge Apple\u00a0Pay. Choisissez un autre moyen de paiement, si vous en avez un, ou utilisez un appareil compatible avec Apple\u00a0Pay.',
    paymentMethodsTab: 'Moyens de paiement',
    newCardTabNew: 'Nouveau moyen',
    addPaymentMethod: 'Ajouter ce moyen de paiement',
    changePaymentMethod: 'Changer de moyen de paiement',
    upcomingPayments: 'Pour les prochains paiements de cette commande.',
    or: 'ou',
    addBankAccount: 'Ajouter un compte courant',
    'addBankAccount-alt': 'Ajouter un compte bancaire',
    onlyDebitAccepted: "Ce type de commande n'accepte que les cartes de débit.",
  },
};
