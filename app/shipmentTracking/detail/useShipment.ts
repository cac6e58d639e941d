/*
 * Loads a shipment and its preferences side by side when the tracking id changes, and returns
 * both. Each stays undefined until its own answer arrives. A failed shipment request shows a
 * toast, while a failed preference request stays silent.
 */
import { useEffect, useState } from 'react';

import type { Shipment, ShipmentPreference } from '../../requests/kestro/calls/shipmentSchemas';
import { mobileApiProxyClient } from '../../requests/kestro/clients/mobileApiProxyClient';
import { useVisit } from '../useVisit';

export const useShipment = (shipmentTrackingUuid: string) => {
  // A memoised object, so naming it in the effect's dependencies doesn't repeat the requests on
  // every render.
  const visit = useVisit();
  const [shipment, setShipment] = useState<Shipment | null>();
  const [preference, setPreference] = useState<ShipmentPreference | null>();

  useEffect(() => {
    mobileApiProxyClient
      .getShipmentByTrackingId({ shipmentTrackingUuid })
      .then(({ data }) => setShipment(data.payload))
      .catch(() => visit.tellFailure('shipmentTracking.details.errorFetchDetails'));

    if (!shipmentTrackingUuid) return;
    mobileApiProxyClient
      .getShipmentPreferenceByTrackingId({ shipmentTrackingUuid })
      .then(({ data }) => setPreference(data.payload))
      // The menu does without its switches.
      .catch(() => {});
  }, [shipmentTrackingUuid, visit]);

  return { shipment, preference };
};
