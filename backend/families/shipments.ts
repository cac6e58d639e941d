/*
 * Tracks each consumer's parcels. Handlers find the consumer first, then work on the list that
 * `shipmentsOf` holds, which starts out with parcels for up to two online orders. Adding, deleting
 * and changing preferences alter that held state directly, so the routes rely on getting the same
 * object back for a consumer. Answers are built from it by small converters and wrapped in one
 * common envelope.
 */
import type { FastifyInstance } from 'fastify';
import { randomUUID } from 'node:crypto';

import { notFound } from '../errors';
import { hostOf, logoOf } from '../links';
import type { Consumer } from '../state/consumers';
import { timeFromNow } from '../state/dates';
import { cityOf } from '../state/locations';
import { moneyOf } from '../state/money';
import { ordersOf, totalOf } from '../state/orders';
import { perConsumer } from '../state/perConsumer';
import { consumerOf } from '../state/sessions';

/**
 * The form in which a parcel is held. `orderId` and the merchant's fields stay null for a parcel
 * that belongs to no known order, and the two notification flags leave through the preference
 * routes alone.
 */
interface Shipment {
  shipmentTrackingUuid: string;
  orderId: string | null;
  merchantId: string | null;
  merchantName: string | null;
  trackingNumber: string;
  courier: string;
  deliveryStatus: string;
  estimatedArrival: string;
  isPushNotificationsEnabled: boolean;
  isEmailNotificationsEnabled: boolean;
}

interface ById {
  Params: { id: string };
}

const courier = (name: string, slug: string) => ({
  name,
  slug,
  phone: '5550199',
  url: `https://${slug}.example`,
});

/**
 * The seeded parcels take their couriers by position, so at least two must stand here.
 */
const COURIERS = [
  courier('Swift Parcel', 'swift-parcel'),
  courier('Harbour Post', 'harbour-post'),
  courier('Two Wheels', 'two-wheels'),
];

/**
 * In the order of the journey, which `eventsOf` depends on. A `deliveryStatus` that is not among
 * these texts yields an empty history.
 */
const STEPS = ['Info Received', 'In Transit', 'Out for Delivery', 'Delivered'];

/**
 * The given fields are spread last and so win over the defaults, even where they are null.
 */
const newShipment = (
  fields: Partial<Shipment> & Pick<Shipment, 'trackingNumber' | 'courier'>,
): Shipment => ({
  shipmentTrackingUuid: randomUUID(),
  orderId: null,
  merchantId: null,
  merchantName: null,
  deliveryStatus: STEPS[0],
  estimatedArrival: timeFromNow(4),
  isPushNotificationsEnabled: true,
  isEmailNotificationsEnabled: false,
  ...fields,
});

/**
 * The first parcel is on its way with its arrival ahead, the second is delivered with its arrival
 * past. The list sits inside an object so that deleting can swap the array and still change the
 * held state. Without online orders it starts empty.
 */
const shipmentsOf = perConsumer(consumer => {
  const online = ordersOf(consumer).filter(({ channel }) => channel === 'ONLINE');
  return {
    shipments: online.slice(0, 2).map((order, index) =>
      newShipment({
        orderId: String(order.id),
        merchantId: String(order.store.merchantId),
        merchantName: order.store.name,
        trackingNumber: `SP${order.id}0042`,
        courier: COURIERS[index].slug,
        deliveryStatus: STEPS[index === 0 ? 1 : 3],
        estimatedArrival: timeFromNow(index === 0 ? 2 : -8),
      }),
    ),
  };
});

/**
 * Leaves out the notification flags by unpacking them under unused names. The coordinates are
 * those of the city kept for the consumer's country, not of the parcel.
 */
const record = (consumer: Consumer, shipment: Shipment) => {
  const {
    isPushNotificationsEnabled: _push,
    isEmailNotificationsEnabled: _mail,
    ...rest
  } = shipment;
  const { latitude, longitude } = cityOf(consumer.countryCode);
  return {
    ...rest,
    consumerId: consumer.id,
    providerId: null,
    latitude,
    longitude,
    countryIsoCode: consumer.countryCode,
    isActive: true,
  };
};

const preferenceOf = (shipment: Shipment) => {
  const { shipmentTrackingUuid, isPushNotificationsEnabled, isEmailNotificationsEnabled } =
    shipment;
  return { shipmentTrackingUuid, isPushNotificationsEnabled, isEmailNotificationsEnabled };
};

/**
 * Retells the journey up to the present step, latest first. `Out for Delivery` has index 2, so
 * three steps remain, with time offsets -5, -4 and -3. Ids are numbered before the reversal, so a
 * step keeps its id when later ones join it.
 */
const eventsOf = (consumer: Consumer, { deliveryStatus, shipmentTrackingUuid }: Shipment) =>
  STEPS.slice(0, STEPS.indexOf(deliveryStatus) + 1)
    .map((step, index) => ({
      shipmentTrackingEventUuid: `${shipmentTrackingUuid}-${index}`,
      shipmentTrackingEventTime: timeFromNow(index - 5),
      deliveryStatus: step,
      deliveryStatusDescription: null,
      address: cityOf(consumer.countryCode).name,
    }))
    .toReversed();

/**
 * Searches this consumer's parcels only, so somebody else's id is simply not found. It returns the
 * held object rather than a copy: the preferences route writes to it, and deletion compares by
 * identity.
 */
const find = (consumer: Consumer, id: string) => {
  const shipment = shipmentsOf(consumer).shipments.find(held => held.shipmentTrackingUuid === id);
  if (!shipment) throw notFound('shipment');
  return shipment;
};

/**
 * Without a payload the key is undefined and drops out of the JSON.
 */
const success = (message: string, payload?: unknown) => ({ message, success: true, payload });

export const shipments = async (server: FastifyInstance) => {
  const couriers = '/shipment-tracking/couriers';
  const url = '/shipment-tracking/shipments';

  server.get(couriers, async request => {
    consumerOf(request);
    return success('Couriers retrieved', { couriers: COURIERS });
  });
  server.get<{ Params: { number: string } }>(`${couriers}/detect/:number`, async request => {
    consumerOf(request);
    // Only the length of the number matters: eight characters give 8 % 3 = 2, Two Wheels.
    const { length } = request.params.number;
    return success('Courier found', { suggestedCourier: COURIERS[length % COURIERS.length] });
  });

  server.get(url, async request => {
    const consumer = consumerOf(request);
    const held = shipmentsOf(consumer).shipments;
    return success('Shipments retrieved', { shipments: held.map(one => record(consumer, one)) });
  });
  server.post<{
    Body: Pick<Shipment, 'courier' | 'trackingNumber' | 'merchantName' | 'orderId'>;
  }>(url, async (request, reply) => {
    const consumer = consumerOf(request);
    const shipment = newShipment(request.body);
    // Only the consumer's own orders are searched. A match replaces the merchant's name that was
    // sent; otherwise that name stays.
    const order = ordersOf(consumer).find(({ id }) => String(id) === shipment.orderId);
    if (order) {
      shipment.merchantId = String(order.store.merchantId);
      shipment.merchantName = order.store.name;
    }
    // Put in front, so that the list starts with the newest and a look-up by order meets the
    // latest parcel first.
    shipmentsOf(consumer).shipments.unshift(shipment);
    const { shipmentTrackingUuid } = shipment;
    return reply.code(201).send({ ...success('Shipment created'), shipmentTrackingUuid });
  });

  // Fastify prefers a fixed segment to a parameter, so `orders` is not taken for an `:id`,
  // whatever the order of registration.
  server.get(`${url}/orders`, async request => {
    const consumer = consumerOf(request);
    // Filtering the orders by these ids, instead of mapping the parcels, lists an order once even
    // if it has several parcels.
    const ids = shipmentsOf(consumer).shipments.map(({ orderId }) => orderId);
    return success(
      'Tracked orders retrieved',
      ordersOf(consumer)
        .filter(({ id }) => ids.includes(String(id)))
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
    const shipment = shipmentsOf(consumer).shipments.find(
      ({ orderId }) => orderId === request.params.id,
    );
    if (!shipment) throw notFound('shipment');
    return success('Shipment retrieved', record(consumer, shipment));
  });

  server.get<ById>(`${url}/:id`, async request => {
    const consumer = consumerOf(request);
    return success('Shipment retrieved', record(consumer, find(consumer, request.params.id)));
  });
  server.delete<ById>(`${url}/:id`, async request => {
    const consumer = consumerOf(request);
    const shipment = find(consumer, request.params.id);
    // `find` has already thrown for an unknown id, so the list is replaced only when there is
    // something to remove.
    const held = shipmentsOf(consumer);
    held.shipments = held.shipments.filter(one => one !== shipment);
    return success('Shipment deleted');
  });
  server.get<ById>(`${url}/:id/events`, async request => {
    const consumer = consumerOf(request);
    const events = eventsOf(consumer, find(consumer, request.params.id));
    return success('Shipment events retrieved', { events });
  });
  server.get<ById>(`${url}/:id/preferences`, async request =>
    success('Preference retrieved', preferenceOf(find(consumerOf(request), request.params.id))),
  );
  server.put<
    ById & {
      Body: Pick<Shipment, 'isPushNotificationsEnabled' | 'isEmailNotificationsEnabled'>;
    }
  >(`${url}/:id/preferences`, async request => {
    const shipment = find(consumerOf(request), request.params.id);
    // Picks the two flags by name, so nothing else in the body can alter the parcel. Both should
    // be sent: a missing one would be stored as undefined.
    const { isPushNotificationsEnabled, isEmailNotificationsEnabled } = request.body;
    Object.assign(shipment, { isPushNotificationsEnabled, isEmailNotificationsEnabled });
    return success('Preferences updated', preferenceOf(shipment));
  });
};
