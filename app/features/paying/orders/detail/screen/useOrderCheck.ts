import { useEffect, useRef } from 'react';

import { NavigationService } from '#/core/navigation/NavigationService';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { IsLoading } from '#/core/state/loading/selectors';
import type { RootState } from '#/core/state/types';
import { GET_ORDER_REQUEST, getOrder, ORDER_PAYMENT_SCHEDULES_REQUEST } from '../../actions';
import { getIsFetching } from '../../selectors';
import type { OrderId } from '../../types';

/** The slice's own flag falls with the first reply. A failure that came after leaving would blank the list of orders. */
const getIsOrderOnItsWay = (state: RootState) =>
  getIsFetching(state) ||
  IsLoading(state, GET_ORDER_REQUEST) ||
  IsLoading(state, ORDER_PAYMENT_SCHEDULES_REQUEST);

/** Asks for an order that isn't held, and leaves for the list of orders when it can't be had. */
export const useOrderCheck = (orderId: OrderId, isHeld: boolean) => {
  const dispatch = useAppDispatch();
  const isOnItsWay = useAppSelector(getIsOrderOnItsWay);
  const stage = useRef<'asked' | 'left'>(undefined);

  useEffect(() => {
    if (isHeld) stage.current = undefined;
    if (isHeld || stage.current === 'left') return;
    if (!isOnItsWay && stage.current === 'asked') {
      stage.current = 'left';
      NavigationService.popToTop();
      NavigationService.navigate('ordersManagement');
    } else if (!stage.current) {
      stage.current = 'asked';
      dispatch(getOrder(orderId));
    }
  }, [dispatch, orderId, isHeld, isOnItsWay]);
};
