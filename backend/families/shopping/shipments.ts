import type { FastifyInstance, FastifyRequest } from 'fastify';
import { randomUUID } from 'node:crypto';

import { notFound } from '../../errors';
import { hostOf, logoOf } from '../../links';
import type { Consumer } from '../../state/consumers';
import { moneyOf } from '../../state/money';
import { ordersOf, totalOf } from '../../state/orders/orders';
import {
  courierOf,
  COURIERS,
  newShipment,
  type Shipment,
  shipmentsOf,
} from '../../state/orders/shipments';
import { consumerOf } from '../../state/sessions';

interface ById {
  Params: { id: string };
}

const REFUSED_NUMBER = 'FAIL';

const courierRecord = ({ name, slug }: (typeof COURIERS)[number]) => ({
  name,
  slug,
  phone: '5550199',
  url: `https://${slug}.example`,
});

const record = (consumer: Consumer, shipment: Shipment) => ({
  shipmentTrackingUuid: shipment.id,
  consumerId: consumer.id,
  providerId: null,
  orderId: shipment.orderId,
  merchantId: shipment.merchantId,
  merchantName: shipment.merchantName,
  trackingNumber: shipment.trackingNumber,
  courier: shipment.courier,
  deliveryStatus: shipment.status,
  estimatedArrival: shipment.estimatedArrival,
  latitude: shipment.place?.latitude ?? null,
  longitude: shipment.place?.longitude ?? null,
  countryIsoCode: consumer.countryCode,
  isActive: shipment.status !== 'Expired',
});

const preferenceOf = ({ id, preferences }: Shipment) => ({
  shipmentTrackingUuid: id,
  ...preferences,
});

const eventsOf = ({ id, checkpoints }: Shipment) =>
  checkpoints.map(({ status, time, address }, index) => ({
    shipmentTrackingEventUuid: `${id}-${index}`,
    shipmentTrackingEventTime: time,
    deliveryStatus: status,
    deliveryStatusDescription: null,
    address,
  }));

const shipmentOf = (request: FastifyRequest<ById>) => {
  const shipment = shipmentsOf(consumerOf(request)).find(({ id }) => id === request.params.id);
  if (!shipment) throw notFound('shipment');
  return shipment;
};

const success = (message: string, payload?: unknown) => ({ message, success: true, payload });

export const shipments = async (server: FastifyInstance) => {
  const couriers = '/shipment-tracking/couriers';
  const url = '/shipment-tracking/shipments';

  server.get(couriers, async request => {
    consumerOf(request);
    return success('Couriers retrieved', { couriers: COURIERS.map(courierRecord) });
  });
  server.get<{ Params: { number: string } }>(`${couriers}/detect/:number`, async request => {
    consumerOf(request);
    const courier = courierOf(request.params.number);
    if (!courier) throw notFound('courier');
    return success('Courier found', { suggestedCourier: courierRecord(courier) });
  });

  server.get(url, async request => {
    const consumer = consumerOf(request);
    const records = shipmentsOf(consumer).map(shipment => record(consumer, shipment));
    return success('Shipments retrieved', { shipments: records });
  });
  server.post<{
    Body: Pick<Shipment, 'courier' | 'trackingNumber' | 'merchantName' | 'orderId'>;
  }>(url, async (request, reply) => {
    const consumer = consumerOf(request);
    if (request.body.trackingNumber === REFUSED_NUMBER) {
      return reply.code(500).send({ message: 'The courier did not answer', success: false });
    }
    const shipment = newShipment(consumer, { ...request.body, id: randomUUID() });
    shipmentsOf(consumer).unshift(shipment);
    return reply
      .code(201)
      .send({ ...success('Shipment created'), shipmentTrackingUuid: shipment.id });
  });

  server.get(`${url}/orders`, async request => {
    const consumer = consumerOf(request);
    const ids = new Set(shipmentsOf(consumer).map(({ orderId }) => orderId));
    return success(
      'Tracked orders retrieved',
      ordersOf(consumer)
        .filter(({ id }) => ids.has(String(id)))
        .map(order => ({
          orderId: String(order.id),
          orderAmount: moneyOf(consumer, totalOf(order)).amount,
          merchantId: String(order.store.merchantId),
          merchantName: order.store.name,
          merchantLogo: logoOf(order.store, hostOf(request)),
        })),
    );
  });
  server.get<ById>(`${url}/orders/:id`, async request => {
    const consumer = consumerOf(request);
    const shipment = shipmentsOf(consumer).find(({ orderId }) => orderId === request.params.id);
    return success('Shipment retrieved', shipment ? record(consumer, shipment) : null);
  });

  server.get<ById>(`${url}/:id`, async request =>
    success('Shipment retrieved', record(consumerOf(request), shipmentOf(request))),
  );
  server.delete<ById>(`${url}/:id`, async request => {
    const held = shipmentsOf(consumerOf(request));
    held.splice(held.indexOf(shipmentOf(request)), 1);
    return success('Shipment deleted');
  });
  server.get<ById>(`${url}/:id/events`, async request =>
    success('Shipment events retrieved', { events: eventsOf(shipmentOf(request)) }),
  );
  server.get<ById>(`${url}/:id/preferences`, async request =>
    success('Preference retrieved', preferenceOf(shipmentOf(request))),
  );
  server.put<ById & { Body: Shipment['preferences'] }>(`${url}/:id/preferences`, async request => {
    const shipment = shipmentOf(request);
    const { isPushNotificationsEnabled, isEmailNotificationsEnabled } = request.body;
    shipment.preferences = { isPushNotificationsEnabled, isEmailNotificationsEnabled };
    return success('Preferences updated', preferenceOf(shipment));
  });
};
