import { useLayoutEffect } from 'react';

import { useAppStore } from '#/core/state/hooks';
import { clearOrder, setCurrentOrder } from '../../actions';
import { isShowingOrder } from '../flows/paymentScreens';

/** Cards are judged by the brands of the current order, and a payment from the upcoming list has opened none. */
export const useAsCurrentOrder = (orderId: number) => {
  const store = useAppStore();
  useLayoutEffect(() => {
    store.dispatch(setCurrentOrder(orderId));
    return () => {
      const isCurrent = store.getState().order.currentOrderId === orderId;
      if (isCurrent && !isShowingOrder(orderId)) store.dispatch(clearOrder());
    };
  }, [store, orderId]);
};
