import { closeFromUnder } from '#/core/navigation/goBackFrom';
import { NavigationService } from '#/core/navigation/NavigationService';
import type { RouteName } from '#/core/navigation/routeParams';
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

const getStack = () => NavigationService.state()?.routes[0]?.state;

/** The open routes of these names, from the bottom up. */
const findRoutes = (names: string[]) =>
  (getStack()?.routes ?? []).flatMap(({ name, key, params }) => {
    const { order, orderId, orderNumber }: OrderParams = params ?? {};
    return names.includes(name)
      ? { name, key, id: String(order?.id ?? orderId ?? orderNumber) }
      : [];
  });

const findOwn = (names: string[], orderId: OrderId) =>
  findRoutes(names).filter(({ id }) => id === String(orderId));

const isOpen = (names: string[]) => (orderId: OrderId) => findOwn(names, orderId).length > 0;

export const isPayingOrder = isOpen(PAYING);
export const isConfirmingPayment = isOpen(CONFIRMATIONS);
export const isChangingMethod = isOpen(['orderChangePaymentMethod']);

const findUppermost = () => findRoutes(['orderMain', ...PAYING]).at(-1);

/** Open, and no other order lies over it. */
export const isShowingOrder = (orderId: OrderId) => findUppermost()?.id === String(orderId);

/** They offer the amounts of before the payment. */
export const leavePaymentScreens = (orderId: OrderId) => {
  const own = findOwn(PAYING, orderId);
  if (own.length === 0) return;
  if (own.at(-1)?.key === getStack()?.routes.at(-1)?.key) {
    NavigationService.returnToOrderScreen();
    return;
  }
  // The consumer has opened something over them: they go from under it.
  for (const { key } of own) closeFromUnder(key);
};
