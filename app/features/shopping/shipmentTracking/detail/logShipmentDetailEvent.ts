import type { Shipment } from '#/core/requests/kestro/calls/shipmentSchemas';
import { describeShipment, logShipmentTrackingEvent } from '../logShipmentTrackingEvent';

export const logShipmentDetailEvent = (name: string, shipment: Shipment) =>
  logShipmentTrackingEvent(name, {
    ...describeShipment(shipment),
    // True, 0 or null: where the parcel is stays out of analytics.
    isMapShown: shipment.latitude && shipment.longitude && true,
  });
