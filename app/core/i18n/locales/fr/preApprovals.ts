import type { LocaleTable } from '../LocaleTable';

export const preApprovals: LocaleTable = {
  paymentInfo: {
    applePay: 'Apple Pay',
    addCard: 'Ajoutez une carte pour vos paiements',
    noPaymentDetails: 'Aucune information de paiement',
  },
  reducer: {
    errors: {
      TOKENIZE_CARD_FAILURE: {
        2: 'Désolés, un problème est survenu. Veuillez réessayer.',
        21: 'Vos informations de paiement semblent incorrectes.',
        22: 'Cette carte est déjà associée à un compte {{appName}}. Supprimez-la de tout autre compte et réessayez.',
        23: 'Vous avez essayé d’ajouter cette carte trop de fois.',
        41: 'Les fonds sur cette carte sont insuffisants.',
        61: 'Désolés, votre moyen de paiement n’a pas été accepté. Veuillez en essayer un autre.',
        unsupported_card_issuer_bank:
          'Capital One n’autorise pas l’utilisation de ses cartes de crédit pour les paiements {{appName}}. Veuillez utiliser un autre moyen de paiement.',
        unable_to_process_order: 'Nous ne pouvons pas ajouter cette carte à votre compte.',
        add_payment_active_card_limit_exceeded:
          'Nous ne pouvons pas ajouter cette carte à votre compte, car vous avez dépassé le nombre de cartes autorisé.\n\nSupprimez une carte existante et réessayez.',
        add_payment_inactive_card_limit_exceeded:
          'Nous ne pouvons pas ajouter cette carte à votre compte, car vous avez dépassé le nombre de cartes autorisé.',
        timeout_error:
          'L’ajout de votre carte n’aboutit pas pour le moment. Vérifiez votre connexion à Internet et réessayez.',
        defaultError: 'Désolés, un problème est survenu avec votre carte.',
        label: 'Mettre à jour',
      },
      EXCHANGE_APPLE_PAY_TOKEN_FOR_PAYMENT_TOKEN_FAILURE: {
        message: {
          default: 'Cette transaction a échoué. Modifiez le moyen de paiement et réessayez.',
          prepaid:
            'Les cartes prépayées ne peuvent pas servir à régler les échéances. Modifiez le moyen de paiement et réessayez.',
          lumora:
            'La carte {{appName}} ne peut pas servir à régler les échéances. Modifiez le moyen de paiement et réessayez.',
        },
        label: 'Modifier',
      },
      CANCEL_PRE_APPROVAL_FAILURE: {
        invalid_pre_approval_status: 'Désolés, nous n’avons pas pu annuler cette préapprobation',
        not_found: 'Désolés, nous n’avons pas pu annuler cette préapprobation',
        defaultError: 'Désolés, nous n’avons pas pu traiter votre préapprobation',
      },
      'lumoracard/GET_LUMORA_CARD/FAILURE': {
        default:
          'Nous n’avons pas pu obtenir les informations de la carte {{appName}}. Réessayez plus tard.',
      },
    },
  },
  calculatorModal: {
    header: 'Calculateur de paiement',
    payment: 'Quel est le montant de votre achat\u00a0?',
    paymentSchedule: 'Échéancier',
  },
  applePayToolTip: {
    body: 'Changez de moyen de paiement pour régler chaque {{repayment}} avec Apple\u00a0Pay.',
  },
  inStoreToolTip: {
    title: 'Au moment de payer en magasin',
    body: 'Appuyez ici pour {{authorise}} la carte {{activeLMCardName}}, puis approchez votre téléphone du terminal.',
  },
};
