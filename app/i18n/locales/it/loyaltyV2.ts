/*
 * Supplies the Italian loyalty text. The order section has separate messages for enrolled and
 * non-enrolled customers; with {{maxPoints}} as 50, the enrolled one reads "Guadagna 50 punti con
 * questo ordine."
 */
import type { LocaleTable } from '../LocaleTable';

export const loyaltyV2: LocaleTable = {
  defaultError: {
    refreshButtonText: 'Riprova',
    defaultErrorMessage: 'Qualcosa è andato storto. Riprova.',
  },
  orderDetail: {
    section: {
      heading: 'Premi Nuvra',
      messageEnrolled: 'Guadagna {{maxPoints}} punti con questo ordine.',
      messageNotEnrolled: 'Iscriviti gratis ai Premi Nuvra.',
    },
  },
  title: 'Premi Nuvra',
  changePaymentDate: {
    joinCTA: 'Iscriviti gratis!',
  },
  termsAndConditions: {
    webViewTitle: 'Termini e condizioni',
  },
};
