import { useLayoutEffect } from 'react';

import { useAppDispatch } from '#/core/state/hooks';
import { useRequestStatus } from '#/core/state/requestStatus/useRequestStatus';
import { getOrder } from '../../actions';
import type { OrderId } from '../../types';

/**
 * Asks for a plan's payout amount, once for each opening. One that is held already may be from before the
 * last payment: only the reply for the single order brings it.
 */
export const usePayoutRequest = (orderId: OrderId) => {
  const dispatch = useAppDispatch();
  const status = useRequestStatus('GET_ORDER');

  useLayoutEffect(() => {
    dispatch(getOrder(orderId));
  }, [dispatch, orderId]);

  return {
    isLoading: status?.isLoading ?? true,
    hasSucceeded: status?.hasSucceeded ?? false,
    askAgain: () => dispatch(getOrder(orderId)),
  };
};
