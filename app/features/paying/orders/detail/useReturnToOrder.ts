import { getLumoraCardEnabled } from '#/core/featureFlags/selectors';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useAppSelector } from '#/core/state/hooks';
import { useOrder } from '../hooks';
import { owesNothing, title } from '../orderHelpers';
import type { OrderId } from '../types';

/** Ends a flow that began on an order: every screen above the order closes. */
export const useReturnToOrder = (orderId: OrderId) => {
  const order = useOrder(orderId);
  const isLumoraCardEnabled = useAppSelector(getLumoraCardEnabled);
  return () =>
    NavigationService.navigate('orderMain', {
      isLumoraCardEnabled,
      backTitle: title(order),
      orderPaid: owesNothing(order),
      orderId,
    });
};
