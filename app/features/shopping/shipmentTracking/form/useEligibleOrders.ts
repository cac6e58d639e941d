import { useEffect, useState } from 'react';

import { mobileApiProxyClient } from '#/core/requests/kestro/clients/mobileApiProxyClient';
import { useAppDispatch } from '#/core/state/hooks';
import { preloadOrders } from '#/features/paying/orders/actions';
import { useActiveOrders } from '#/features/paying/orders/hooks';
import type { OrderRecord } from '#/features/paying/orders/types';

/** The active orders that have no shipment yet. */
export const useEligibleOrders = () => {
  const dispatch = useAppDispatch();
  const activeOrders = useActiveOrders();
  const [eligibleOrders, setEligibleOrders] = useState<OrderRecord[]>([]);

  useEffect(() => {
    dispatch(preloadOrders());
  }, [dispatch]);

  useEffect(() => {
    if (activeOrders.length === 0) return;
    mobileApiProxyClient
      .getTrackedOrders()
      .then(({ data }) => {
        if (!data.payload) return;
        const tracked = new Set(data.payload.map(({ orderId }) => orderId));
        setEligibleOrders(activeOrders.filter(({ id }) => !tracked.has(String(id))));
      })
      .catch(() => setEligibleOrders(activeOrders));
  }, [activeOrders]);

  return eligibleOrders;
};
