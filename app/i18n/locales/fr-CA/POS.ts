import type { LocaleTable } from '../LocaleTable';

export const POS: LocaleTable = {
  card: {
    inStore: {
      checkout: {
        title: 'Payer à la caisse',
        description: 'Payez en 4 versements. Toujours sans intérêts.',
        activePromo: "Les promotions actives s'appliquent automatiquement",
        activePromoView: 'Voir',
      },
      bottomSheetCvv: {
        buttonLoading: 'Traitement en cours',
        button: 'Continuer',
      },
      unsupportedBankAccount: {
        text: 'Les comptes chèques ne peuvent pas être utilisés avec la carte {{activeLMCardName}}\u00a0: nous sommes donc passés à votre carte secondaire.',
      },
    },
    lumoraCard: {
      cardScan: {
        title: 'Vérifiez votre carte',
        title2: 'Vérifiez votre mode de paiement',
        text: 'Pour la sécurité de votre compte, nous devons vérifier la carte associée à cet achat. Numérisez la carte ci-dessous pour continuer.',
        text2:
          'Pour la sécurité de votre compte, nous devons vérifier votre mode de paiement préféré. Numérisez la carte ci-dessous pour continuer.',
        text3:
          'Pour la sécurité de votre compte, nous devons vérifier la carte que vous souhaitez ajouter. Numérisez la carte ci-dessous pour continuer.',
        hint: "Ces renseignements servent uniquement à la vérification. Vos données sont protégées et ne seront ni conservées ni utilisées à d'autres fins.",
        scan: 'Numériser la carte',
        match: {
          android: 'Votre carte est vérifiée! Touchez le bouton Google Pay pour payer en magasin.',
          ios: 'Votre carte est vérifiée! Touchez le bouton Apple Pay pour payer en magasin.',
        },
        noMatch: 'La carte numérisée ne correspond pas au mode de paiement',
        problem: 'Un problème est survenu lors de la vérification de cette carte',
        other: "Nous n'avons pas pu vérifier votre carte pour le moment.",
        guide1: 'Numérisez la carte se terminant par ••••\u00a0',
        guide2: ', ou revenez à la carte {{activeLMCardName}} pour en essayer une autre',
        guide3: ', ou revenez en arrière pour en essayer une autre',
        back: 'Retour à la carte {{activeLMCardName}}',
        back2: 'Retour',
        again: 'Numériser de nouveau',
      },
      launchToast: {
        title: 'Commencez à magasiner en boutique',
        text: 'Magasinez en boutique et payez en 4 versements chez les détaillants participants avec la carte {{activeLMCardName}}.',
      },
    },
    addCardSuccess: {
      storesTitle: 'Populaires en magasin',
    },
    search: {
      heading: 'Rechercher des magasins',
    },
  },
};
