/*
 * Supplies French text for absent payment details and for choosing or changing a card.
 */
import type { LocaleTable } from '../LocaleTable';

export const orderCardInfo: LocaleTable = {
  noPaymentDetails: 'Aucune information de paiement',
  button: {
    changeCard: 'Changer de carte',
    chooseCard: 'Choisir une carte',
  },
};
