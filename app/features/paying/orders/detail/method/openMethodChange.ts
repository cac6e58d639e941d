/*
 * Opens the screen that changes an order's payment method, with the order's title to go back to.
 */
import { NavigationService } from '#/core/navigation/NavigationService';
import type { OrderId } from '../../types';

export const openMethodChange = (orderId: OrderId, orderTitle: string) =>
  NavigationService.navigate('orderChangePaymentMethod', {
    backTitle: orderTitle,
    orderNumber: orderId,
  });
