/*
 * Asks for an order's shipment and shows a tracking row while that shipment is active. The first
 * effect stores the answer, and the render this causes runs the second effect, which logs it. With
 * the feature flag off nothing is requested, logged or drawn.
 */
import { useEffect, useState } from 'react';

import { getShipmentTrackingEnabled } from '#/core/featureFlags/selectors';
import type { BodyOf } from '#/core/requests/kestro/call';
import type { getShipmentByLMOrderId } from '#/core/requests/kestro/calls/shipmentCalls';
import { mobileApiProxyClient } from '#/core/requests/kestro/clients/mobileApiProxyClient';
import { UnknownScenario } from '#/core/requests/kestro/errors';
import { useAppSelector } from '#/core/state/hooks';
import { ShipmentTrackingRow } from '#/features/shopping/shipmentTracking/components/ShipmentTrackingRow';
import { logShipmentTrackingEvent } from '#/features/shopping/shipmentTracking/logShipmentTrackingEvent';
import { recordError } from '#/platform/measuring/crashLog';
import type { SectionProps } from './Section';

type Shipment = BodyOf<typeof getShipmentByLMOrderId>['payload'];

/**
 * Only an UnknownScenario, an answer the client has no case for, goes to the crash log. Other
 * failures end here without a record, and the row stays as it was.
 */
const reportUnknownAnswer = (error: unknown) => {
  if (error instanceof UnknownScenario) {
    recordError(new Error(`Shipment tracking error: ${JSON.stringify(error)}`));
  }
};

export const RenderShipmentTracking = ({ order, divider }: SectionProps) => {
  const isEnabled = useAppSelector(getShipmentTrackingEnabled);
  const [shipment, setShipment] = useState<Shipment>();

  // Every reload of the order or its instalments makes a new record, and so asks again.
  useEffect(() => {
    // Checked inside the effect because a hook can't be skipped. An answer without a payload
    // leaves the shipment already held in place.
    if (!isEnabled) return;
    mobileApiProxyClient
      .getShipmentByLMOrderId({ orderId: String(order.id) })
      .then(({ data }) => data.payload && setShipment(data.payload))
      .catch(reportUnknownAnswer);
  }, [isEnabled, order]);

  useEffect(() => {
    // With the flag on, this logs once before the answer is there, with isShipmentShown false, and
    // again when a shipment is stored.
    if (!isEnabled) return;
    logShipmentTrackingEvent('Order Details', {
      isShipmentShown: !!shipment,
      shipmentStatus: shipment?.deliveryStatus,
    });
  }, [isEnabled, shipment]);

  // This row doesn't go through Section, so it draws the divider itself, and only together with
  // the row.
  return isEnabled && shipment?.isActive ? (
    <>
      {divider}
      <ShipmentTrackingRow shipment={shipment} hasChevron hasPadding={false} />
    </>
  ) : null;
};
