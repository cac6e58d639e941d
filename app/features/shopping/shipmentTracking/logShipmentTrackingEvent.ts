import { amplitudeClient, type EventProperties } from '#/core/analytics/facade';
import type { Shipment } from '#/core/requests/kestro/calls/shipmentSchemas';

export const logShipmentTrackingEvent = (name: string, props: EventProperties = {}) =>
  amplitudeClient.logEventWithProps(`Shipment Tracking - ${name}`, props);

/** What the events about one shipment say of it. */
export const describeShipment = (shipment: Shipment) => ({
  orderId: shipment.orderId,
  courierName: shipment.courier,
  courierId: shipment.courier,
  merchantId: shipment.merchantId,
  merchantName: shipment.merchantName,
  shipmentStatus: shipment.deliveryStatus,
});
