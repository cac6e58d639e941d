import { useCallback, useEffect, useState } from 'react';

import type { Shipment, ShipmentPreference } from '#/core/requests/kestro/calls/shipmentSchemas';
import { mobileApiProxyClient } from '#/core/requests/kestro/clients/mobileApiProxyClient';
import { useVisit } from '../useVisit';

export const useShipment = (shipmentTrackingUuid: string) => {
  const visit = useVisit();
  const [shipment, setShipment] = useState<Shipment | null>();
  const [hasFailed, setHasFailed] = useState(false);
  const [preference, setPreference] = useState<ShipmentPreference | null>();

  const load = useCallback(() => {
    mobileApiProxyClient
      .getShipmentByTrackingId({ shipmentTrackingUuid })
      .then(({ data }) => {
        setShipment(data.payload);
        setHasFailed(!data.payload);
      })
      .catch(() => {
        setHasFailed(true);
        visit.tellFailure('shipmentTracking.details.errorFetchDetails');
      });
  }, [shipmentTrackingUuid, visit]);

  useEffect(() => {
    load();
    if (!shipmentTrackingUuid) return;
    mobileApiProxyClient
      .getShipmentPreferenceByTrackingId({ shipmentTrackingUuid })
      .then(({ data }) => setPreference(data.payload))
      // The menu does without its switches.
      .catch(() => {});
  }, [shipmentTrackingUuid, load]);

  const retry = () => {
    setHasFailed(false);
    load();
  };
  return { shipment, preference, retry: hasFailed ? retry : undefined };
};
