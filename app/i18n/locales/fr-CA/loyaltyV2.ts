import type { LocaleTable } from '../LocaleTable';

export const loyaltyV2: LocaleTable = {
  defaultError: {
    refreshButtonText: 'Réessayer',
    defaultErrorMessage: "Quelque chose n'a pas fonctionné. Veuillez réessayer.",
  },
  orderDetail: {
    section: {
      heading: 'Récompenses Nuvra',
      messageEnrolled: 'Obtenez {{maxPoints}} points avec cette commande.',
      messageNotEnrolled: 'Adhérez gratuitement aux Récompenses Nuvra.',
    },
  },
  title: 'Récompenses Nuvra',
  changePaymentDate: {
    joinCTA: 'Inscrivez-vous gratuitement!',
  },
  termsAndConditions: {
    webViewTitle: 'Modalités',
  },
};
