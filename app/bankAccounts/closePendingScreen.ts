import { NavigationService } from '../navigation/NavigationService';
import { getStore } from '../state/storeHolder';
import { paymentPendingToast } from './toasts';

export interface PaidOrder {
  orderId: number;
  /** The order owes nothing after this payment. */
  orderPaid: boolean;
}

/** Never a plain step back: under the pending screen lies the one on which the payment was made. */
export const closePendingScreen = ({ orderId, orderPaid }: PaidOrder) => {
  getStore().dispatch(paymentPendingToast());
  NavigationService.navigate('orderMain', { orderId, orderPaid });
};
