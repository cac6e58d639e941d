import { NavigationService } from '../../../navigation/NavigationService';
import type { RouteName } from '../../../navigation/routeParams';
import type { OrderId } from '../../types';

// A flow outlives the screen that started it: it asks what is still open before it closes anything.

interface OrderParams {
  order?: { id: OrderId };
  orderId?: OrderId;
  orderNumber?: OrderId;
}

const CONFIRMATIONS: RouteName[] = ['orderPaymentMain', 'orderConsumerLendingPayment'];

const PAYING: RouteName[] = [
  ...CONFIRMATIONS,
  'orderInstallmentPayment',
  'orderInstallmentConsumerLendingPayment',
  'customPaymentBottomSheet',
];

const isOpen = (names: string[]) => (orderId: OrderId) =>
  (NavigationService.state()?.routes[0]?.state?.routes ?? []).some(({ name, params }) => {
    const { order, orderId: id, orderNumber }: OrderParams = params ?? {};
    return names.includes(name) && String(order?.id ?? id ?? orderNumber) === String(orderId);
  });

export const isShowingOrder = isOpen(['orderMain', ...PAYING]);
export const isPayingOrder = isOpen(PAYING);
export const isConfirmingPayment = isOpen(CONFIRMATIONS);
export const isChangingMethod = isOpen(['orderChangePaymentMethod']);

/** They offer the amounts of before the payment. */
export const leavePaymentScreens = (orderId: OrderId) => {
  if (isPayingOrder(orderId)) NavigationService.returnToOrderScreen();
};
