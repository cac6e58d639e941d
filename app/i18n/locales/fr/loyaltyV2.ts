/*
 * Holds French text for the rewards programme, including its generic error, sign-up prompts and
 * order messages.
 */
import type { LocaleTable } from '../LocaleTable';

/**
 * The order section has separate messages for enrolled and non-enrolled customers, and only the
 * enrolled one takes a value: maxPoints of 50 gives "Gagnez 50 points avec cette commande."
 */
export const loyaltyV2: LocaleTable = {
  defaultError: {
    refreshButtonText: 'Réessayer',
    defaultErrorMessage: 'Un problème est survenu. Veuillez réessayer.',
  },
  orderDetail: {
    section: {
      heading: 'Récompenses Nuvra',
      messageEnrolled: 'Gagnez {{maxPoints}} points avec cette commande.',
      messageNotEnrolled: 'Rejoignez gratuitement les Récompenses Nuvra.',
    },
  },
  title: 'Récompenses Nuvra',
  changePaymentDate: {
    joinCTA: 'Inscrivez-vous gratuitement\u00a0!',
  },
  termsAndConditions: {
    webViewTitle: 'Conditions générales',
  },
};
