/*
 * Supplies the French text for managing payment methods: listing, adding, choosing a preferred
 * one, removing one and reporting cards lost or stolen. Toast strings confirm or refuse an action,
 * while the sheet-like groups pair a title and description with a cta label. Removal has two
 * separate refusals, one for a method tied to an order in progress and one for an account that
 * must keep at least one card. The reportCard group follows its own path, from selecting cards
 * through a confirmation to a result, with different wording when all cards go.
 */
import type { LocaleTable } from '../LocaleTable';

/**
 * Several strings state business rules as fixed text, so a rule change must be made here too: the
 * two-week postponement, the limit of one cancellation request a year and the minimum of one card.
 * confirmBody says ongoing payments move to another card, which cannot hold when all cards are
 * removed, hence confirmBodyForAll with its postponement and purchase block. allSetBodyAll then
 * needs dueDate, and its wording excludes late payments from the new date. Keys ending in -alt say
 * "compte bancaire" where the plain key says "compte courant". With truncatedNumber 1234, the card
 * strings show "•••• 1234".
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
    newCardTabNew: 'Ajouter',
    addPaymentMethod: 'Ajouter ce moyen de paiement',
    changePaymentMethod: 'Changer de moyen de paiement',
    upcomingPayments: 'Pour les prochains paiements de cette commande.',
    or: 'ou',
    addBankAccount: 'Ajouter un compte courant',
    'addBankAccount-alt': 'Ajouter un compte bancaire',
    onlyDebitAccepted: 'Ce type de commande n’accepte que les cartes de débit.',
  },
  reportCard: {
    remove: 'Supprimer',
    oneCard: 'Carte {{brand}} •••• {{truncatedNumber}} volée',
    multipleCards: 'Suppression de cartes',
    allCards: 'Suppression de toutes vos cartes',
    error: 'Désolés, nous n’avons pas pu traiter votre demande. Veuillez réessayer.',
    ok: 'OK',
    confirmBody:
      'Nous allons supprimer de votre compte les cartes sélectionnées. Les paiements en cours passeront sur une autre carte de votre compte.',
    confirmBodyForAll:
      'Nous allons supprimer toutes vos cartes et reporter de deux semaines vos paiements en cours. Vous ne pourrez pas faire d’achat avant d’avoir ajouté une nouvelle carte.',
    allSetBodyOne: 'La carte {{brand}} •••• {{truncatedNumber}} a été supprimée',
    allSetBodyPartial: 'Vos cartes ont été supprimées.',
    allSetBodyAll:
      'Toutes vos cartes ont été supprimées. Nouvelle date de votre prochain paiement (sauf retard)\u00a0: {{dueDate}}.',
    selectCards: 'Sélectionnez vos cartes',
    failedHeader: 'Nous n’avons pas pu traiter votre demande',
    failedBody: 'L’annulation de cartes ne peut être demandée qu’une fois par an.',
  },
  list: {
    footer: 'Ajouter un moyen de paiement',
    footer2: 'Signaler une perte ou un vol',
    noPaymentMethodsV2:
      'Vous n’avez aucun moyen de paiement actif. Ajoutez une carte de débit ou de crédit pour commencer.',
    bankAccountNote:
      'Une fois une carte ajoutée, vous pourrez associer un compte courant comme moyen de paiement.',
    done: 'TERMINÉ',
    edit: 'MODIFIER',
  },
  selectedMethod: {
    title: 'Carte enregistrée',
  },
  preferredSelect: {
    title: 'En faire votre moyen de paiement préféré\u00a0?',
    'description-1': 'Ce sera le moyen de paiement préféré pour toutes vos prochaines commandes.',
    'description-2': 'À noter\u00a0: le moyen de paiement de vos commandes en cours ne change pas.',
    cta: 'Oui, définir comme préféré',
  },
  removePaymentSheet: {
    title: 'Supprimer {{paymentMethod}}',
    description:
      'Ce moyen de paiement ne sera plus proposé pour vos achats avec {{appName}}. Vous pourrez l’ajouter de nouveau à tout moment.',
    cta: 'Supprimer',
  },
  removePaymentFailure: {
    title: 'Suppression impossible',
    description:
      'Ce moyen de paiement est associé à une commande en cours. Vous pourrez le supprimer une fois celle-ci réglée.',
    cta: 'Fermer',
  },
  removePaymentFailureCard: {
    title: 'Il vous faut au moins une carte',
    description:
      'Un compte {{appName}} associé à un compte courant doit garder au moins une carte de débit ou de crédit. Veuillez en ajouter une autre avant de supprimer celle-ci.',
    cta: 'Ajouter une carte',
  },
};
