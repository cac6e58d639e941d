import { useIsFocused } from '@react-navigation/native';
import { useEffect, useMemo, useRef, useState } from 'react';

import { useEffectEvent } from '#/core/helpers/useEffectEvent';
import type { Shipment } from '#/core/requests/kestro/calls/shipmentSchemas';
import { mobileApiProxyClient } from '#/core/requests/kestro/clients/mobileApiProxyClient';
import { DELIVERY_STATUSES } from '../deliveryStatus';
import { useVisit } from '../useVisit';

const { ALL } = DELIVERY_STATUSES;

const generateFilters = (shipments: Shipment[]) => [
  ...new Set([ALL, ...shipments.map(({ deliveryStatus }) => deliveryStatus)]),
];

/** All of them where none has the status. */
const filterShipments = (shipments: Shipment[], filter: string) => {
  const matching = shipments.filter(({ deliveryStatus }) => deliveryStatus === filter);
  return filter === ALL || matching.length === 0 ? shipments : matching;
};

/** Fetched whenever the list comes into view, so that it knows what was added or deleted over it. */
export const useShipments = (referrer?: string) => {
  const visit = useVisit();
  const isFocused = useIsFocused();
  const [fetched, setFetched] = useState<Shipment[]>([]);
  const [filters, setFilters] = useState<string[]>([]);
  const [filter, setFilter] = useState<string>(ALL);
  const [hasLoaded, setHasLoaded] = useState(false);
  const [isRefreshing, setIsRefreshing] = useState(false);
  const runningFetches = useRef(0);

  const fetchShipments = () => {
    runningFetches.current += 1;
    mobileApiProxyClient
      .getShipments()
      .then(({ data: { payload } }) => {
        if (payload) setFetched(payload.shipments);
        if (payload?.shipments.length) setFilters(generateFilters(payload.shipments));
      })
      .catch(() => visit.tellFailure('shipmentTracking.details.errorFetch'))
      .finally(() => {
        runningFetches.current -= 1;
        setHasLoaded(true);
        setIsRefreshing(false);
      });
  };

  const fetchUnasked = useEffectEvent(fetchShipments);
  useEffect(() => {
    if (isFocused) fetchUnasked();
  }, [isFocused, referrer]);

  return {
    shipments: useMemo(() => filterShipments(fetched, filter), [fetched, filter]),
    filters,
    filter,
    setFilter,
    hasLoaded,
    isRefreshing,
    refresh: () => {
      if (runningFetches.current > 0) return;
      setIsRefreshing(true);
      fetchShipments();
    },
  };
};
