import { t } from '#/core/i18n/I18n';
import { NavigationService } from '#/core/navigation/NavigationService';
import { isOnShow } from '#/core/navigation/presence';
import { showToast } from '#/core/sharedComponents/toast/actions';
import { getStore } from '#/core/state/storeHolder';

export interface PaidOrder {
  orderId: number;
  /** The order owes nothing after this payment. */
  orderPaid: boolean;
}

export const paymentPendingToast = () =>
  showToast({ type: 'SUCCESS', content: t('orders.toast.paymentPending') });

/** The header's close button. */
export const closePendingScreen = ({ orderId, orderPaid }: PaidOrder) => {
  if (!isOnShow('bankAccountPaymentSuccessPending')) return;
  getStore().dispatch(paymentPendingToast());
  // After a payment from the list of orders, the order would else open on top of this screen.
  NavigationService.goBack();
  NavigationService.navigate('orderMain', { orderId, orderPaid });
};
