import { useMemo } from 'react';

import { useAppSelector } from '#/core/state/hooks';
import {
  activeOrdersSelector,
  completedOrdersSelector,
  getOrderItemById,
  getOrderPaymentSchedulesState,
} from './selectors';
import type { OrderId } from './types';

export const useActiveOrders = () => useAppSelector(activeOrdersSelector);
export const useCompletedOrders = () => useAppSelector(completedOrdersSelector);

export const useOrder = (orderId: OrderId | null | undefined) =>
  useAppSelector(state => getOrderItemById(state, orderId));

export const useOrderPaymentSchedules = (orderId: OrderId | null | undefined) =>
  useAppSelector(useMemo(() => getOrderPaymentSchedulesState(orderId), [orderId]));
