import { useLayoutEffect } from 'react';

import { isOpen } from '#/core/navigation/presence';
import { useAppStore } from '#/core/state/hooks';
import { clearOrder, setCurrentOrder } from '../../actions';
import { viewing } from '../flows/paymentScreens';

/** Cards are judged by the brands of the current order, and a payment from the upcoming list has opened none. */
export const useAsCurrentOrder = (orderId: number) => {
  const store = useAppStore();
  useLayoutEffect(() => {
    store.dispatch(setCurrentOrder(orderId));
    return () => {
      const isCurrent = store.getState().order.currentOrderId === orderId;
      // The order's own screen clears it when it is left.
      if (isCurrent && !isOpen(viewing(orderId))) store.dispatch(clearOrder());
    };
  }, [store, orderId]);
};
