/*
 * Short labels for an order's payment card and for changing or choosing it.
 */
import type { LocaleTable } from '../LocaleTable';

export const orderCardInfo: LocaleTable = {
  noPaymentDetails: 'No payment details',
  button: {
    changeCard: 'Change card',
    chooseCard: 'Choose card',
  },
};
