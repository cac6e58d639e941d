import { NavigationService } from '#/core/navigation/NavigationService';
import { closeScreens, isOnShow, type OpenRoute } from '#/core/navigation/presence';
import type { RouteName } from '#/core/navigation/routeParams';
import type { OrderId } from '../../types';

interface OrderParams {
  order?: { id: OrderId };
  orderId?: OrderId;
  orderNumber?: OrderId;
  nextPayment?: { orderId: OrderId };
}

const CONFIRMATIONS: RouteName[] = ['orderPaymentMain', 'orderConsumerLendingPayment'];

const PAYING: RouteName[] = [
  ...CONFIRMATIONS,
  'orderInstallmentPayment',
  'orderInstallmentConsumerLendingPayment',
  'customPaymentBottomSheet',
];

const isForOrder = ({ params }: OpenRoute, wanted: OrderId) => {
  const { order, orderId, orderNumber, nextPayment }: OrderParams = params ?? {};
  return String(order?.id ?? orderId ?? orderNumber ?? nextPayment?.orderId) === String(wanted);
};

/** One of these screens, open for this order. */
export const forOrder =
  (...names: string[]) =>
  (orderId: OrderId) =>
  (route: OpenRoute) =>
    names.includes(route.name) && isForOrder(route, orderId);

export const paying = forOrder(...PAYING);
export const confirmingPayment = forOrder(...CONFIRMATIONS);
export const changingMethod = forOrder('orderChangePaymentMethod');
export const viewing = forOrder('orderMain');
export const choosingDate = forOrder('paymentReschedulerNew');

/** Open, and no other order lies over it. */
export const isShowingOrder = (orderId: OrderId) => {
  const names: string[] = ['orderMain', ...PAYING];
  const uppermost = NavigationService.openRoutes().findLast(({ name }) => names.includes(name));
  return uppermost !== undefined && isForOrder(uppermost, orderId);
};

/** They offer the amounts of before the payment. */
export const leavePaymentScreens = (orderId: OrderId) => {
  if (isOnShow(paying(orderId))) NavigationService.returnToOrderScreen();
  else closeScreens(paying(orderId));
};
