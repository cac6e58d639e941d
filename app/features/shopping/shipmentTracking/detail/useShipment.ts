import { useCallback, useEffect, useState } from 'react';

import type { Shipment, ShipmentPreference } from '#/core/requests/kestro/calls/shipmentSchemas';
import { mobileApiProxyClient } from '#/core/requests/kestro/clients/mobileApiProxyClient';
import { useVisit } from '../useVisit';

/** Loads it anew for each `opening`: the link of a message brings new params to a screen that is open. */
export const useShipment = (shipmentTrackingUuid: string, opening?: object) => {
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
  }, [shipmentTrackingUuid, load, opening]);

  const retry = () => {
    setHasFailed(false);
    load();
  };
  return { shipment, preference, retry: hasFailed ? retry : undefined };
};
