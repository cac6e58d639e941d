import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';

import { useAppDispatch } from '#/core/state/hooks';
import {
  getOrder,
  getOrderDisputeDetails,
  getOrderPaymentSchedules,
  getOrderPpaDocIds,
} from '../../actions';
import type { OrderId } from '../../types';

export interface ReloadRules {
  withDocuments?: boolean;
  /** Asked at each focus. Must keep its identity. */
  shouldSkip?: () => boolean;
}

export const useFocusReload = (
  orderId: OrderId,
  isMonthlyPlan: boolean,
  { withDocuments, shouldSkip }: ReloadRules,
) => {
  const dispatch = useAppDispatch();
  useFocusEffect(
    useCallback(() => {
      if (shouldSkip?.()) return;
      dispatch(getOrderPaymentSchedules(orderId));
      // It may have been opened, answered or cancelled on the screens above.
      dispatch(getOrderDisputeDetails(orderId));
      if (withDocuments) dispatch(getOrderPpaDocIds(orderId));
      // Only the reply for the order itself says what pays a plan off.
      if (isMonthlyPlan) dispatch(getOrder(orderId));
    }, [dispatch, orderId, isMonthlyPlan, withDocuments, shouldSkip]),
  );
};
