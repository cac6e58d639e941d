/*
 * Italian labels for an order's payment card and its buttons.
 */
import type { LocaleTable } from '../LocaleTable';

export const orderCardInfo: LocaleTable = {
  noPaymentDetails: 'Nessun dato di pagamento',
  button: {
    changeCard: 'Cambia carta',
    chooseCard: 'Scegli una carta',
  },
};
