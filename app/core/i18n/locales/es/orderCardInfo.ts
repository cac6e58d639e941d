/*
 * Supplies Spanish labels for missing payment details and for picking or changing a card.
 */
import type { LocaleTable } from '../LocaleTable';

export const orderCardInfo: LocaleTable = {
  noPaymentDetails: 'No hay datos de pago',
  button: {
    changeCard: 'Cambiar tarjeta',
    chooseCard: 'Elegir tarjeta',
  },
};
